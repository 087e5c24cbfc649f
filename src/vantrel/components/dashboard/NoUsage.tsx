import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { Icon, Pictures, TextVariants } from '@/ui/kit'
import { UsagePermissionCard } from '../discover/UsagePermissionCard'

/** Says what it takes for games to show: to play some, and to let the app see it. */
export const NoUsage = observer(() => {
  const { offerWallStore } = useDependencies()
  if (!offerWallStore.usagePermissionAccepted) return <UsagePermissionCard />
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
