import { type ComponentProps, type ReactNode, use, useCallback, useEffect, useRef } from 'react'
import { StyleSheet, type Text, type View } from 'react-native'
import Animated from 'react-native-reanimated'
import { enterDialog } from '@/platform/focus'
import { hidden } from './hidden'
import { CoverContext } from './ModalHost'
import { useNotedChange } from './RepeatedPresses'
import { HeadingContext } from './texts/HeadingContext'

interface Props {
  isOpen?: boolean
  /** Another one is entered anew. */
  content?: unknown
  role?: 'dialog' | 'alertdialog'
  style?: ComponentProps<typeof Animated.View>['style']
  children: ReactNode
}

/** Something over the page, which the user has to deal with first. Its first heading is its name. */
export function ModalView({ isOpen = true, content, role = 'dialog', style, children }: Props) {
  const cover = use(CoverContext)
  const view = useRef<View>(null)
  const title = useRef<Text>(undefined)
  const onHeading = useCallback((heading: Text | null) => {
    title.current = heading ? (title.current ?? heading) : undefined
  }, [])

  useNotedChange(isOpen, content)
  useEffect(() => (isOpen ? cover() : undefined), [isOpen, cover])
  // biome-ignore lint/correctness/useExhaustiveDependencies: each content once
  useEffect(() => {
    if (isOpen && view.current) enterDialog(view.current, title.current)
  }, [isOpen, content])

  return (
    <HeadingContext value={onHeading}>
      <Animated.View
        ref={view}
        role={role}
        aria-modal={isOpen}
        tabIndex={-1}
        style={[styles.view, style]}
        {...hidden(!isOpen)}
      >
        {children}
      </Animated.View>
    </HeadingContext>
  )
}

const styles = StyleSheet.create({
  // It has the focus only for its name to be read out.
  view: { outlineStyle: 'solid', outlineWidth: 0 },
})
