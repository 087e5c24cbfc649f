import { observable, runInAction } from 'mobx'
import { useEffect } from 'react'
import { Modal, type ModalProps } from 'react-native'
import { useNotedChange } from './RepeatedPresses'

/** Nobody reads or presses what lies beneath one. */
export const windows = observable({ open: 0 })

const openWindow = () => {
  const add = (count: number) =>
    runInAction(() => {
      windows.open += count
    })
  add(1)
  return () => add(-1)
}

/** React Native's `Modal`, which on a phone is a window of its own: it can be pressed above an open sheet, too. */
export function WindowModal({ visible = true, ...props }: ModalProps) {
  useNotedChange(visible)
  useEffect(() => (visible ? openWindow() : undefined), [visible])
  return <Modal visible={visible} {...props} />
}
