/*
 * Asks for an age range and a gender on one onboarding page and hands both to the caller on
 * Continue. The two choices live in the page's state, and the option tiles only report presses and
 * show what they are told. Whether an age is chosen decides three things at once: the button, the
 * progress dots and the check mark beside the age label.
 */
import check from '@iconify-icons/ph/check-bold'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { ButtonVariants, Icon, Pictures, TextVariants } from '@/ui/kit'
import { AnimatedAgeOption, AnimatedGenderOption } from './AnimatedOptions'
import { Entrance } from './Entrance'
import { OnboardingPage } from './OnboardingPage'

/**
 * Each key is the tile's label, the value compared with the state and the string that the caller
 * receives, so rewording one changes the answer too. Object.entries keeps the written order
 * because no key is a plain integer; a key such as '18' would jump to the front.
 */
const AGES = {
  '18-24': Pictures.glowingStar,
  '25-34': Pictures.briefcase,
  '35-44': Pictures.bullseye,
  '45-54': Pictures.trophy,
  '55+': Pictures.crown,
}
/**
 * The value goes to the caller and stays the same in every language; only the label is translated.
 */
const GENDERS = [
  { value: 'female', label: 'GENERAL_FEMALE', icon: Pictures.woman },
  { value: 'male', label: 'GENERAL_MALE', icon: Pictures.man },
] as const

interface Props {
  /** The other brands show the options dark, and larger words above them. */
  isDark?: boolean
  /**
   * Gets a key of AGES and a value of GENDERS, not translated text.
   */
  onContinue: (ageRange: string, gender: string) => void
}

/** Asks for the user's age and gender. */
export function AgeAndGenderView({ isDark = false, onContinue }: Props) {
  // Empty means that nothing is chosen yet. A press can replace a choice but not clear it, so the
  // page never becomes incomplete again.
  const [age, setAge] = useState('')
  // One gender is selected from the start, so an age is all that is needed to continue.
  const [gender, setGender] = useState('female')
  const isComplete = age !== ''
  useScreenLogging(QVEvents.AGE_AND_GENDER_SCREEN_SHOW)

  // The entrances start 200 ms apart: content at 200, age at 400, gender at 600, footer at 800. As
  // each lasts 500 ms, they overlap: the age section fades in from 400 to 900, while the gender
  // section starts at 600.
  return (
    <OnboardingPage
      footer={
        <Entrance kind="slide" delay={800} style={styles.footer}>
          <View style={styles.dots}>{isComplete && <Progress isDark={isDark} />}</View>
          <ButtonVariants.FilledButton
            text={i18n.t('BUTTON_CONTINUE')}
            textVariant="titleMedium"
            disabled={!isComplete}
            showEvent={QVEvents.AGE_GENDER_CONTINUE_BUTTON_SHOW}
            clickEvent={QVEvents.AGE_GENDER_CONTINUE_BUTTON_CLICK}
            onPress={() => onContinue(age, gender)}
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
        <Section title={i18n.t('AGE_GENDER_AGE_LABEL')} isDone={isComplete} isDark={isDark} delay={400}>
          <View style={styles.grid}>
            {Object.entries(AGES).map(([value, icon]) => (
              <AnimatedAgeOption
                key={value}
                label={value}
                icon={icon}
                isSelected={value === age}
                isDark={isDark}
                onPress={() => setAge(value)}
              />
            ))}
          </View>
        </Section>
        <Section title={i18n.t('AGE_GENDER_GENDER_LABEL')} isDone isDark={isDark} delay={600}>
          {GENDERS.map(({ value, label, icon }) => (
            <AnimatedGenderOption
              key={value}
              label={i18n.t(label)}
              icon={icon}
              isSelected={value === gender}
              isDark={isDark}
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
  /**
   * Always true for the gender, which has a value from the beginning.
   */
  isDone: boolean
  isDark: boolean
  delay: number
  children: ReactNode
}

/**
 * The check mark is mounted only when isDone turns true, so its bounce plays at the moment of the
 * first choice, not with the page.
 */
function Section({ title, isDone, isDark, delay, children }: SectionProps) {
  // Needs a capital letter: JSX takes a lower-case tag for a built-in element, not a variable.
  const Title = isDark ? TextVariants.TitleMedium : TextVariants.BodyLarge
  return (
    <Entrance kind="fade" delay={delay} style={styles.section}>
      <View style={styles.label}>
        <Title text={title} />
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
const Progress = ({ isDark }: { isDark: boolean }) => (
  <Entrance delay={200} style={styles.dots}>
    <View style={styles.dot} />
    <View style={styles.dot} />
    <View style={[styles.dot, isDark ? styles.dimDot : styles.nextDot]} />
  </Entrance>
)

const { colors, sizes } = appTheme

/**
 * Two age tiles of 48% fill a row and leave 4% between them, so five ages wrap into rows of two,
 * two and one. The minHeight of dots equals a dot's height, so the footer doesn't move when the
 * dots appear.
 */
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
  dimDot: { backgroundColor: colors.onOnboardingSurface, opacity: 0.3 },
})
