import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Icon, Pictures, TextVariants } from '@/ui/kit'
import { RetryCard } from '@/ui/kit/RetryCard'
import { UsagePermissionCard } from '../discover/UsagePermissionCard'

interface Props {
  /** For games that couldn't be loaded. */
  retry?: () => void
}

/** Says what it takes for games to show: to let the app see what is played, and to play some. */
export const NoUsage = observer(({ retry }: Props) => {
  const { offerWallStore } = useDependencies()
  if (!offerWallStore.usagePermissionAccepted) return <UsagePermissionCard />
  if (retry) return <RetryCard onPress={retry} />
  return (
    <View style={styles.box}>
      <Icon image={Pictures.telescope} size={56} />
      <TextVariants.LabelLarge text={i18n.t('VANTREL_DASHBOARD_EMPTY')} style={{ textAlign: 'center' }} />
    </View>
  )
})

const { sizes } = appTheme

const styles = StyleSheet.create({
  box: { alignItems: 'center', alignSelf: 'center', gap: sizes.spacing3, width: '80%', marginTop: sizes.spacing3 },
})
