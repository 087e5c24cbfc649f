import check from '@iconify-icons/ph/check-bold'
import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { reportError } from '@/core/reportError'
import { appTheme } from '@/core/theme/appTheme'
import { useDependency } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { ButtonVariants, Icon, Pictures, TextVariants } from '@/ui/kit'
import { AnimatedAgeOption, AnimatedGenderOption } from '@/ui/onboarding/AnimatedOptions'
import { Entrance } from '@/ui/onboarding/Entrance'
import { OnboardingPage } from '@/ui/onboarding/OnboardingPage'
import { ROUTES } from '@/util/navigation/routes'

const AGES = {
  '18-24': Pictures.glowingStar,
  '25-34': Pictures.briefcase,
  '35-44': Pictures.bullseye,
  '45-54': Pictures.trophy,
  '55+': Pictures.crown,
}
const GENDERS = [
  { value: 'female', label: 'GENERAL_FEMALE', icon: Pictures.woman },
  { value: 'male', label: 'GENERAL_MALE', icon: Pictures.man },
] as const

export function AgeAndGenderScreen() {
  const navigation = useNavigation()
  const [mlDataStore] = useDependency('MLDataStore')
  const [age, setAge] = useState('')
  const [gender, setGender] = useState('female')
  const isComplete = age !== ''
  useScreenLogging(QVEvents.AGE_AND_GENDER_SCREEN_SHOW)

  const handleContinue = () => {
    try {
      mlDataStore?.setAgeRange(age)
      mlDataStore?.setGender(gender)
    } catch (error) {
      reportError('AgeAndGenderScreen: failed to save age and gender in handleContinue', error)
    }
    navigation.reset({ routes: [{ name: ROUTES.GAMES_PREVIEW }] })
  }

  return (
    <OnboardingPage
      footer={
        <Entrance kind="slide" delay={800} style={styles.footer}>
          <View style={styles.dots}>{isComplete && <Progress />}</View>
          <ButtonVariants.FilledButton
            text={i18n.t('BUTTON_CONTINUE')}
            textVariant="titleMedium"
            disabled={!isComplete}
            textColor={isComplete ? undefined : colors.tertiary90}
            showEvent={QVEvents.AGE_GENDER_CONTINUE_BUTTON_SHOW}
            clickEvent={QVEvents.AGE_GENDER_CONTINUE_BUTTON_CLICK}
            onPress={handleContinue}
          />
          <TextVariants.BodyExtraSmall
            text={i18n.t('AGE_GENDER_PRIVACY_NOTE')}
            style={{ color: 'white', opacity: 0.7, textAlign: 'center' }}
          />
        </Entrance>
      }
    >
      <Entrance kind="slide" delay={200} style={styles.content}>
        <View style={styles.words}>
          <TextVariants.HeadlineSmall text={i18n.t('AGE_GENDER_TITLE')} style={{ textAlign: 'center' }} />
          <TextVariants.BodyLarge text={i18n.t('AGE_GENDER_SUBTITLE')} style={{ textAlign: 'center' }} />
        </View>
        <Section title={i18n.t('AGE_GENDER_AGE_LABEL')} isDone={isComplete} delay={400}>
          <View style={styles.grid}>
            {Object.entries(AGES).map(([value, icon]) => (
              <AnimatedAgeOption
                key={value}
                label={value}
                icon={icon}
                isSelected={value === age}
                onPress={() => setAge(value)}
              />
            ))}
          </View>
        </Section>
        <Section title={i18n.t('AGE_GENDER_GENDER_LABEL')} isDone delay={600}>
          {GENDERS.map(({ value, label, icon }) => (
            <AnimatedGenderOption
              key={value}
              label={i18n.t(label)}
              icon={icon}
              isSelected={value === gender}
              onPress={() => setGender(value)}
            />
          ))}
        </Section>
      </Entrance>
    </OnboardingPage>
  )
}

interface SectionProps {
  title: string
  isDone: boolean
  delay: number
  children: ReactNode
}

function Section({ title, isDone, delay, children }: SectionProps) {
  return (
    <Entrance kind="fade" delay={delay} style={styles.section}>
      <View style={styles.label}>
        <TextVariants.BodyLarge text={title} />
        {isDone && (
          <Entrance style={styles.mark}>
            <Icon image={check} size={12} color={colors.onPrimary} />
          </Entrance>
        )}
      </View>
      <View role="radiogroup" aria-label={title} style={styles.options}>
        {children}
      </View>
    </Entrance>
  )
}

/** Two of the three last steps are done. */
const Progress = () => (
  <Entrance delay={200} style={styles.dots}>
    <View style={styles.dot} />
    <View style={styles.dot} />
    <View style={[styles.dot, styles.nextDot]} />
  </Entrance>
)

const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  content: { gap: sizes.spacing5 },
  words: { gap: sizes.spacing2 },
  section: { gap: sizes.spacing2 },
  label: { flexDirection: 'row', alignItems: 'center', gap: sizes.spacing2 },
  mark: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: sizes.radiusCircle,
    backgroundColor: colors.primary,
  },
  options: { gap: sizes.spacing3 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: sizes.spacing2 },
  footer: { gap: sizes.spacing3, paddingTop: sizes.spacing2 },
  dots: { minHeight: 8, flexDirection: 'row', justifyContent: 'center', gap: sizes.spacing2 },
  dot: { width: 8, height: 8, borderRadius: sizes.radiusCircle, backgroundColor: colors.primary },
  nextDot: { backgroundColor: colors.outline },
})
