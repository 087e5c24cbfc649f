import type { ReactNode } from 'react'
import type { InAppEvent } from '@/core/analytics/eventVocabulary'
import { appTheme } from '@/core/theme/appTheme'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants } from '@/ui/kit'
import { BottomSheetVariants } from '@/ui/sheets/BottomSheetVariants'
import { SheetMessage } from '@/ui/sheets/SheetMessage'

const { colors } = appTheme

interface Props {
  icon: ReactNode
  title?: string
  text?: string
  /** In place of title and text. */
  message?: ReactNode
  /** Rim and button are red. */
  isFailure?: boolean
  showEvent?: InAppEvent
  buttonText: string
  buttonShowEvent: InAppEvent
  buttonClickEvent: InAppEvent
  /** Closes the sheet, unless given. */
  onPress?: () => void
  /** More buttons. */
  children?: ReactNode
}

/** How a payout, or a step before it, stands, and the one thing to do now. */
export function NoticeSheet({
  icon,
  title = '',
  text,
  message = <SheetMessage title={title} text={text} />,
  isFailure = false,
  showEvent,
  buttonText,
  buttonShowEvent,
  buttonClickEvent,
  onPress,
  children,
}: Props) {
  const { bottomSheetStore } = useDependencies()
  const Button = isFailure ? ButtonVariants.FilledErrorButton : ButtonVariants.FilledButton
  return (
    <BottomSheetVariants.InfoSmall
      showEvent={showEvent}
      backDropColor={isFailure ? colors.error : colors.primary}
      iconComponent={icon}
      contentComponent={message}
      buttonComponent={
        <>
          <Button
            text={buttonText}
            textVariant="titleMedium"
            showEvent={buttonShowEvent}
            clickEvent={buttonClickEvent}
            onPress={onPress ?? (() => bottomSheetStore.collapse())}
          />
          {children}
        </>
      }
    />
  )
}
