import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { appTheme } from '@/core/theme/appTheme'
import { RetryCard } from './RetryCard'
import { Spinner } from './Spinner'

/** In milliseconds. A phone itself would wait for minutes. */
const PATIENCE = 14_000

/** Stands for a page of the web until it is there. One that doesn't come can be asked for again. */
export function PageOnItsWay({ onRetry }: { onRetry: () => void }) {
  const [isLate, setIsLate] = useState(false)
  useEffect(() => {
    const timer = setTimeout(setIsLate, PATIENCE, true)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View style={styles.page}>
      {isLate ? <RetryCard onPress={onRetry} /> : <Spinner size={48} color={appTheme.colors.secondary} />}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: appTheme.sizes.spacing4,
    backgroundColor: '#fff',
  },
})
