import type { ViewProps } from 'react-native'

/** For what is out of sight: phones hide it from their screen reader by the one, browsers also from the keyboard by the other. */
export const hidden = (isHidden: boolean) => ({ 'aria-hidden': isHidden, inert: isHidden }) as ViewProps
