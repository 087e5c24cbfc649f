/*
 * Examples of the screens for terms, age and gender, and usage permission, along with two parts of
 * the terms drawn by themselves. onPhone turns each into a component that draws it in a box of
 * fixed height.
 */
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { TermsOfServiceContent } from '@/ui/onboarding/TermsOfServiceContent'
import { TermsOfServiceRetentionOverlay } from '@/ui/onboarding/TermsOfServiceRetentionOverlay'
import { AgeAndGenderScreen } from './AgeAndGenderScreen'
import { TermsOfServiceScreen } from './TermsOfServiceScreen'
import { UsagePermissionScreen } from './UsagePermissionScreen'

/**
 * The fixed height gives screens that fill their parent something to fill; the negative margin
 * lets them reach 16 points further on each side.
 */
const onPhone = (Screen: ComponentType) => () => (
  <View style={{ height: 892, margin: -16 }}>
    <Screen />
  </View>
)
const nothing = () => {}

export const examples = {
  'Terms of service': onPhone(TermsOfServiceScreen),
  'What the sheet with the terms says': onPhone(() => (
    <TermsOfServiceContent
      onAccept={nothing}
      onDecline={nothing}
      onShowPrivacyPolicy={nothing}
      onShowWithdrawalForm={nothing}
    />
  )),
  'Terms declined': onPhone(() => <TermsOfServiceRetentionOverlay />),
  'Age and gender': onPhone(AgeAndGenderScreen),
  'Usage permission': onPhone(UsagePermissionScreen),
}
