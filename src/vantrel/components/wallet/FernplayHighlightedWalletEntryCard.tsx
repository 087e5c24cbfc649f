import { appTheme } from '@/core/theme/appTheme'
import { StatusWrapper } from '@/ui/kit'
import { BaseEntryCard, type BaseEntryCardProps, Dot } from './EntryCard'

const { customBlue, onCustomBlue } = appTheme.colors

/** An entry that stands out, under a line that says why. */
export const FernplayHighlightedWalletEntryCard = ({ label, ...entry }: BaseEntryCardProps & { label: string }) => (
  <StatusWrapper text={label} color={customBlue} textColor="on-custom-blue" icon={<Dot color={onCustomBlue} />}>
    <BaseEntryCard {...entry} />
  </StatusWrapper>
)
