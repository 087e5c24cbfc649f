/*
 * Draws a labelled input in a box whose outline and label share one colour, chosen from error,
 * focus and rest. Focus is kept in state by handlers that wrap the caller's own. A watcher on the
 * keyboard's height takes the focus away once the keyboard has gone.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native'
import { AppTypography, withLetters } from '@/core/theme/AppTypography'
import { appTheme } from '@/core/theme/appTheme'
import { watchKeyboardInset } from '@/platform/keyboardInset'
import { TextBase } from './texts/TextBase'

const { colors, sizes } = appTheme

interface Props extends Omit<TextInputProps, 'style'> {
  label: string
  hasError?: boolean
  /** Of the outline while the user types. */
  activeColor?: string
  /** Of the outline at rest. */
  outlineColor?: string
  /** Black on white. */
  isOnPaper?: boolean
  ref?: Ref<TextInput>
}

/** One line that the user types. It gives up its focus when the keyboard goes. */
export function TextField({
  label,
  hasError = false,
  activeColor = colors.primary,
  isOnPaper = false,
  outlineColor = isOnPaper ? PENCIL : colors.onPrimarySurface,
  ref,
  ...input
}: Props) {
  const [isFocused, setIsFocused] = useState(false)
  const field = useRef<TextInput>(null)
  // The component needs a ref of its own for the blur below, so the caller's ref is given the same
  // input from here.
  useImperativeHandle(ref, () => field.current as TextInput)

  useEffect(() => {
    // Only a drop from some height to 0 blurs: 0, 300, 0 does so at the last step, while a first
    // report of 0 does nothing. What the watcher returns serves as the effect's cleanup.
    let lastHeight = 0
    return watchKeyboardInset(height => {
      if (lastHeight && !height) field.current?.blur()
      lastHeight = height
    })
  }, [])

  // An error keeps its colour even while the user types.
  const color = hasError ? colors.error : isFocused ? activeColor : outlineColor
  return (
    <View style={[styles.box, isOnPaper && styles.paper, { borderColor: color }]}>
      <TextBase variant="labelSmall" style={{ color }}>
        {label}
      </TextBase>
      <TextInput
        ref={field}
        aria-label={label}
        aria-invalid={hasError}
        autoCapitalize="none"
        autoCorrect={false}
        selectionColor={activeColor}
        blurOnSubmit={false}
        {...input}
        onFocus={event => {
          // The handlers stand after the spread props and would replace the caller's, so each
          // passes its event on.
          setIsFocused(true)
          input.onFocus?.(event)
        }}
        onBlur={event => {
          setIsFocused(false)
          input.onBlur?.(event)
        }}
        style={[withLetters(AppTypography.bodyLarge), styles.input, isOnPaper && styles.ink]}
      />
    </View>
  )
}

const PENCIL = '#989898'

const styles = StyleSheet.create({
  box: {
    width: '100%',
    paddingTop: sizes.spacing2,
    paddingHorizontal: sizes.spacing4,
    borderWidth: 2,
    borderRadius: sizes.radius4,
  },
  paper: { backgroundColor: colors.onPrimarySurface },
  input: {
    height: 36,
    padding: 0,
    color: colors.onPrimarySurface,
    // The box shows where the focus is.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  ink: { color: colors.onPrimary },
})
