/*
 * Lays out the account's name and e-mail address as read-only fields, above a list of pages and an
 * optional footer. The props for the layout are used here, and the others are passed on to
 * useProfileAbout, which supplies the field values, the list's items and the handler for a tap on
 * one of them.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useProfileAbout } from '@/ui/hooks/useProfileAbout'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { AppBarVariants, Divider, TextVariants } from '@/ui/kit'
import { ProfileSectionList } from '@/ui/profile/ProfileSectionList'
import { ProfileUserInfoField } from '@/ui/profile/ProfileUserInfoField'

interface Props {
  /**
   * This screen doesn't read it, nor the option below: both reach useProfileAbout through the rest
   * object.
   */
  includeCancellation?: boolean
  /** Whether members leave by a form of the help centre, instead of the backend's page. */
  useSupportFormForCancellation?: boolean
  /**
   * Goes to the section list as it is, and is undefined when left out.
   */
  arrowColor?: string
  /** Below the pages. */
  footerComponent?: ReactNode
}

/** Who the user is, and the pages about the app. */
export const ProfileAboutScreenBase = observer(({ arrowColor, footerComponent, ...options }: Props) => {
  // The options are whatever props the signature doesn't take out by name. A new option for the
  // hook thus needs only an entry in Props, while a new prop for the layout has to be named in the
  // signature too, or it ends up in the hook.
  const { name, email, handleNameChange, onItemClick, sectionItems } = useProfileAbout(options)
  useScreenLogging(QVEvents.PROFILE_SCREEN_ABOUT_SHOW)

  return (
    <View style={styles.screen}>
      <AppBarVariants.Secondary titleText={i18n.t('ABOUT')} backgroundColor={colors.primarySurface} />
      <Divider margin={0} style={styles.divider} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <TextVariants.TitleMedium role="heading" text={i18n.t('ACCOUNT_INFO')} style={{ textAlign: 'left' }} />
        <ProfileUserInfoField
          label={i18n.t('APP_PROFILE_NAME')}
          value={name}
          editable={false}
          onInputChange={handleNameChange}
        />
        <ProfileUserInfoField
          label={i18n.t('APP_PROFILE_EMAIL')}
          placeholder="name@example.com"
          value={email}
          editable={false}
        />
        <ProfileSectionList items={sectionItems} onItemClick={onItemClick} arrowColor={arrowColor} />
        {footerComponent}
      </ScrollView>
    </View>
  )
})

/**
 * These may stand below the component because it reads them only when it renders, by which time
 * the whole module has run.
 */
const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primarySurface },
  divider: { opacity: 0.1 },
  content: { gap: sizes.spacing3, padding: sizes.spacing4 },
})
