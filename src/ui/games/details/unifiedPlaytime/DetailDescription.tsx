import { i18n } from '@/core/i18n/i18n'
import type { PartnerApp } from '@/core/partnerApp'
import { TextVariants } from '@/ui/kit'
import { DetailsSection } from '../DetailsSection'

/** What a game is about. */
export const DetailDescription = ({ app, numberOfLines }: { app: PartnerApp; numberOfLines?: number }) =>
  app.description ? (
    <DetailsSection title={i18n.t('UNIFIED_PLAYTIME_GAME_DETAILS')}>
      <TextVariants.BodySmall text={app.description} numberOfLines={numberOfLines} />
    </DetailsSection>
  ) : null
