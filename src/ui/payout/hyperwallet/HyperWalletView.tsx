/*
 * Draws the payee form in a window of its own and opens the pickers for what isn't typed. The
 * values, faults and sending live in `usePayeeForm`; the view keeps only which picker is open. A
 * typed or picked value goes to the form, which gives back new values and says whether they can be
 * sent. Only the fields that the form lists are drawn, so the same layout serves a payee who lacks
 * everything and one who lacks a single detail.
 */
import caretDown from '@iconify-icons/ph/caret-down-bold'
import { LinearGradient } from 'expo-linear-gradient'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QVEvents } from '@/core/analytics/QVEvents'
import { COUNTRIES, getCountries, getFlag } from '@/core/countries'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { DatePicker } from '@/platform/components/DatePicker'
import { platform } from '@/platform/platform'
import { useDependencies } from '@/ui/hooks/useDependencies'
import { ButtonVariants, Icon, Spinner, TextField, TextVariants, Touchable } from '@/ui/kit'
import { TextBase } from '@/ui/kit/texts/TextBase'
import { WindowModal } from '@/ui/kit/WindowModal'
import { calculateAge, isAgeValid } from '@/util/account/age'
import { getDayKey, readAsLocalDay } from '@/util/dates'
import { getMaximumBirthDate, getMinimumBirthDate } from '@/util/payout/hyperWalletForm'
import { ErrorHelperText } from './ErrorHelperText'
import { PAYEE_FIELDS, type PayeeField } from './payeeFields'
import { SearchList } from './SearchList'
import { StatesPicker } from './StatesPicker'
import { usePayeeForm } from './usePayeeForm'

const { colors, sizes } = appTheme
const DARK_BLUE = '#005093'
const LIGHT_BLUE = '#00AFD0'

interface Props {
  /**
   * The props go whole to `usePayeeForm`, which is how this callback is reached; the view doesn't
   * call it itself.
   */
  onSuccessfulHyperWalletUserCreate?: () => void
  /**
   * Called here for the back button, and also handed to the form with the other props.
   */
  dismissHyperWalletView?: () => void
}

/**
 * One value holds the open picker, so two can't be open at once; undefined means none.
 */
type Picker = 'dateOfBirth' | 'country' | 'stateProvince'

/** Asks the user for what the payout provider must know of its payees. */
export const HyperWalletView = observer((props: Props) => {
  const { loggingStore } = useDependencies()
  const { top } = useSafeAreaInsets()
  const form = usePayeeForm(props)
  const { values, faults, fields, country, isLoading, canSend, mark, fill } = form
  const [picker, setPicker] = useState<Picker>()
  const close = () => setPicker(undefined)

  // The button's event is logged here with the screen's, and the button itself gets `NO_OP` as its
  // show event, so that its showing isn't counted a second time.
  useEffect(() => {
    loggingStore.logInAppEvent(QVEvents.HYPERWALLET_SCREEN_SHOW)
    loggingStore.logInAppEvent(QVEvents.HYPERWALLET_BUTTON_SHOW)
  }, [loggingStore])

  const pickBirthday = (day: Date) => {
    // The day as text, in the form in which the value is kept and sent, such as 1990-05-17.
    const text = getDayKey(day)
    // A day that gives a wrong age is not taken over: a notice tells the user, and the earlier
    // value stays.
    if (isAgeValid(calculateAge(text))) fill('dateOfBirth', text)
    else platform.notices.toast(i18n.t('LOGIN_MAIL_INVALID_AGE'), 'long')
    // Clears the field's error whether or not the day was accepted.
    mark('dateOfBirth', false)
    close()
  }

  // Gives the field with its label and error, or null if the form doesn't ask for it, so the
  // layout below can name every field without checking. `isHalf` lets two fields share a row; if
  // only one of them is asked for, it grows to the full width.
  const draw = (field: PayeeField, isHalf = false) => {
    if (!fields.includes(field)) return null
    // States are picked from a list for the US alone and typed for other countries. As this is
    // worked out at each render, choosing another country changes the field at once.
    const isPicked = field === 'dateOfBirth' || (field === 'stateProvince' && country === 'US')
    // A picked field is read-only and is not marked on blur, as its picker takes care of that. A
    // typed one is marked when it is left empty, and the mark goes when it is left with a value.
    const input = (
      <TextField
        isOnPaper
        label={i18n.t(PAYEE_FIELDS[field].label)}
        activeColor={LIGHT_BLUE}
        hasError={faults[field]}
        readOnly={isPicked}
        value={values[field]}
        onChangeText={value => fill(field, value)}
        onBlur={() => !isPicked && mark(field, !values[field])}
      />
    )
    // The key is needed because the rows get their two fields as an array. A picked field lies in
    // a view that takes no touches, so that a press on the input reaches the `Touchable` around it
    // and opens the picker.
    return (
      <View key={field} style={[styles.field, isHalf && styles.half]}>
        {isPicked ? (
          <Touchable aria-label={i18n.t(PAYEE_FIELDS[field].label)} onPress={() => setPicker(field)}>
            <View style={styles.untouched}>{input}</View>
          </Touchable>
        ) : (
          input
        )}
        {faults[field] && <ErrorHelperText errorMessageKey={PAYEE_FIELDS[field].error} />}
      </View>
    )
  }

  // The window reaches under the status bar, so the band grows by the top inset: with an inset of
  // 24 it is 122 + 24 = 146 high. Handled taps persist, so that a button works at the first press
  // while the keyboard is open. During loading the form fades, stops scrolling and lies under the
  // spinner's layer. The date and country pickers are mounted only while open, so each opening
  // starts afresh; `StatesPicker` stays mounted and is told whether to show.
  return (
    <WindowModal statusBarTranslucent onRequestClose={() => props.dismissHyperWalletView?.()}>
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <ScrollView
          scrollEnabled={!isLoading}
          keyboardShouldPersistTaps="handled"
          style={isLoading && styles.faded}
          contentContainerStyle={styles.form}
        >
          <LinearGradient
            colors={[DARK_BLUE, LIGHT_BLUE]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[styles.band, { height: 122 + top }]}
          >
            <TextVariants.HeadlineMedium text="Hyperwallet" />
          </LinearGradient>
          <TextVariants.HeadlineSmall
            text={i18n.t('HYPERWALLET_HEADER')}
            style={{ color: 'on-primary', textAlign: 'center' }}
          />
          <View style={styles.row}>{[draw('firstName', true), draw('lastName', true)]}</View>
          {draw('email')}
          {draw('dateOfBirth')}
          {form.isCountryMissing && (
            <Touchable onPress={() => setPicker('country')} style={styles.country}>
              <TextBase variant="bodyLarge" style={{ color: colors.onPrimary }}>
                {country && `${getFlag(country)}  ${COUNTRIES[country]}`}
              </TextBase>
              <Icon image={caretDown} size={20} color={colors.onPrimary} />
            </Touchable>
          )}
          {draw('city')}
          <View style={styles.row}>{[draw('postalCode', true), draw('stateProvince', true)]}</View>
          {draw('addressLine')}
          <View style={styles.field}>
            <ButtonVariants.FilledButton
              text={i18n.t('BUTTON_NEXT')}
              color={DARK_BLUE}
              disabledColor="#C6C6C6"
              textColor={canSend ? colors.onPrimarySurface : colors.onPrimary}
              disabled={!canSend}
              style={styles.button}
              showEvent={QVEvents.NO_OP}
              clickEvent={QVEvents.HYPERWALLET_BUTTON_CLICK}
              onPress={form.send}
            />
          </View>
        </ScrollView>
        {isLoading && (
          <View style={styles.loading}>
            <Spinner size={48} color="#fff" />
          </View>
        )}
      </KeyboardAvoidingView>
      {picker === 'dateOfBirth' && (
        <DatePicker
          value={values.dateOfBirth ? readAsLocalDay(values.dateOfBirth) : new Date()}
          earliest={getMinimumBirthDate()}
          latest={getMaximumBirthDate()}
          onPick={pickBirthday}
          onCancel={() => {
            // Leaving the picker keeps the value as it was and counts as leaving the field: it is
            // marked only if there is still no date.
            mark('dateOfBirth', !values.dateOfBirth)
            close()
          }}
        />
      )}
      {picker === 'country' && (
        <SearchList choices={getCountries()} onPick={({ code }) => form.pickCountry(code)} onClose={close} />
      )}
      <StatesPicker modalVisible={picker === 'stateProvince'} setModalVisible={close} onItemSelected={form.pickState} />
    </WindowModal>
  )
})

/**
 * `loading` covers the whole screen because it is placed absolutely, and it is drawn after the
 * scroll view to lie on top of it. `untouched` is what lets picked fields be pressed.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#F5FCFF' },
  form: { gap: sizes.spacing4, paddingBottom: sizes.spacing6 },
  faded: { opacity: 0.5 },
  loading: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000080',
  },
  band: { alignItems: 'center', justifyContent: 'flex-end', paddingBottom: sizes.spacing4 },
  row: { flexDirection: 'row' },
  field: { marginHorizontal: sizes.spacing4 },
  half: { flex: 1 },
  untouched: { pointerEvents: 'none' },
  country: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: sizes.spacing4,
    paddingHorizontal: sizes.spacing4,
    borderWidth: 2,
    borderRadius: sizes.radius4,
    borderColor: '#989898',
    backgroundColor: '#fff',
  },
  button: { height: 46 },
})
