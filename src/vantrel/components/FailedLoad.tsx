import arrowClockwise from '@iconify-icons/ph/arrow-clockwise-bold'
import { useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { platform } from '@/platform/platform'
import { useLatest } from '@/ui/hooks/useLatest'
import { useOnFocus } from '@/ui/hooks/useOnFocus'
import { Icon, TextVariants, Touchable } from '@/ui/kit'

interface Props {
  hasFailed: boolean
  load: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * Says above what is shown that it couldn't be loaded. A press tries again, and so do coming back to the page and a
 * network that is there again.
 */
export function FailedLoad({ hasFailed, load, style }: Props) {
  useOnFocus(() => hasFailed && load())
  const loadNow = useLatest(load)
  useEffect(() => {
    if (!hasFailed) return
    let wasOffline = false
    return platform.network.watch(isConnected => {
      if (isConnected && wasOffline) loadNow()
      wasOffline = isConnected === false
    })
  }, [hasFailed, loadNow])

  if (!hasFailed) return null
  return (
    <Touchable style={[styles.card, style]} onPress={load}>
      <Icon image={arrowClockwise} size={24} color={colors.primary} />
      <View style={styles.words}>
        <TextVariants.LabelLarge text={i18n.t('GENERIC_ERROR_MESSAGE')} style={{ textAlign: 'left' }} />
      </View>
    </Touchable>
  )
}

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.spacing3,
    padding: sizes.spacing4,
    borderRadius: sizes.radius4,
    backgroundColor: colors.tertiarySurface,
  },
  words: { flexShrink: 1 },
})
