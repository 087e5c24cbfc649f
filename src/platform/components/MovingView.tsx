/*
 * Takes the moving view and its helpers straight from Reanimated.
 */
import Animated from 'react-native-reanimated'

export { cubicBezier, useReducedMotion } from 'react-native-reanimated'

export const MovingView = Animated.View
