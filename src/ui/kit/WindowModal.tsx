import { useEffect } from 'react'
import { Modal, type ModalProps } from 'react-native'
import { openWindow } from '@/platform/focus'
import { useNotedChange } from './RepeatedPresses'

/** React Native's `Modal`, which on a phone is a window of its own: it can be pressed above an open sheet, too. */
export function WindowModal({ visible = true, ...props }: ModalProps) {
  useNotedChange(visible)
  useEffect(() => (visible ? openWindow() : undefined), [visible])
  return <Modal visible={visible} {...props} />
}
