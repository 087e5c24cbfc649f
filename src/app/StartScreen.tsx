/*
 * Draws one of two views, chosen by isInitialized of the store it is given: the app's name above a
 * spinner, or the greeting. Mounting it starts the store's work, and the observer wrapper draws it
 * again when the observable flag changes, so no state is kept here.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import type { SplashStore } from '@/state/SplashStore'
import { getAppName } from '@/util/brand'

/** Signs the user in while the app's name shows, then greets. */
export const StartScreen = observer(({ splash }: { splash: SplashStore }) => {
  // Runs after the first drawing and again only for another store. Without the list, every redraw
  // would call init again.
  useEffect(() => {
    splash.init()
  }, [splash])

  return (
    <View style={styles.screen}>
      {splash.isInitialized ? (
        <Text style={styles.greeting}>{i18n.t('WELCOME_TO_APP', { app: getAppName() })}</Text>
      ) : (
        <>
          <Text style={styles.name}>{getAppName()}</Text>
          <ActivityIndicator color="#9FF300" size="large" />
        </>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, backgroundColor: '#000000' },
  name: { color: '#9FF300', fontSize: 36, fontWeight: '700' },
  greeting: { color: '#FFFFFF', fontSize: 24, fontWeight: '600', textAlign: 'center', marginHorizontal: 24 },
})
