/*
 * Keeps whether a dialog is visible and gives others control over it. A parent calls show or
 * dismiss through its ref, which sets the state in useDialogHandle. DialogWithHandle passes that
 * state on to the dialog, with two callbacks by which the dialog reports the user's answer.
 */
import { type ComponentType, type Ref, useImperativeHandle, useState } from 'react'

export interface DialogHandle {
  show(): void
  dismiss(): void
}

export interface DialogProps {
  visible: boolean
  onDismiss: () => void
  onSuccess: () => void
}

interface Props {
  ref?: Ref<DialogHandle>
  onDismiss?: () => void
  onSuccess?: () => void
}

/** Lets whoever holds the ref show something and put it away. */
export function useDialogHandle(ref?: Ref<DialogHandle>) {
  const [visible, setVisible] = useState(false)
  // The empty list is enough because the handle uses nothing but the state setter, which React
  // keeps the same for the life of the component.
  useImperativeHandle(ref, () => ({ show: () => setVisible(true), dismiss: () => setVisible(false) }), [])
  return [visible, setVisible] as const
}

/** Gives a dialog a handle; it also goes when the user answers it. */
export function WithDialogHOC<P extends object>(Dialog: ComponentType<P & DialogProps>) {
  // Each call makes a new component type, so call it once at module level. Called during a
  // drawing, it would make React mount the dialog anew and forget that it was visible.
  return (props: P & Props) => <DialogWithHandle {...props} Dialog={Dialog as ComponentType<DialogProps>} />
}

function DialogWithHandle({
  Dialog,
  ref,
  onDismiss,
  onSuccess,
  ...props
}: Props & { Dialog: ComponentType<DialogProps> }) {
  const [visible, setVisible] = useDialogHandle(ref)
  // Hides first and then tells the parent, whose callback is optional. A dismiss through the ref
  // does not pass here, so it hides the dialog without calling onDismiss.
  const hideThen = (callback?: () => void) => () => {
    setVisible(false)
    callback?.()
  }
  return <Dialog {...props} visible={visible} onDismiss={hideThen(onDismiss)} onSuccess={hideThen(onSuccess)} />
}
