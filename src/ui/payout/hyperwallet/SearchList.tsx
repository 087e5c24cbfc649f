/*
 * Shows a list in a panel at the bottom of the screen and narrows it while the user types. The
 * choices come from the caller and are filtered anew at each render, so the search text is the
 * only state. A pick is handed to the caller and followed by a request to close; a press on the
 * backdrop or the back button only closes. The caller has to take the list away, as it has no
 * visible flag of its own.
 */
import { useState } from 'react'
import { FlatList, Pressable, StyleSheet, TextInput, View } from 'react-native'
import { i18n } from '@/core/i18n/i18n'
import { AppTypography } from '@/core/theme/AppTypography'
import { appTheme } from '@/core/theme/appTheme'
import { Touchable } from '@/ui/kit'
import { TextBase } from '@/ui/kit/texts/TextBase'
import { WindowModal } from '@/ui/kit/WindowModal'

const { colors, sizes } = appTheme

/**
 * `name` is what the search looks at and `flag` is only shown before it. `code` serves as the key
 * of the row, so it must be unique among the choices.
 */
interface Choice<Code extends string> {
  code: Code
  name: string
  flag?: string
}

/**
 * `Code` is carried through from the choices to `onPick`, so a caller with a narrow set of codes
 * gets one of them back and not just a string.
 */
interface Props<Code extends string> {
  choices: Choice<Code>[]
  onPick: (choice: Choice<Code>) => void
  onClose: () => void
}

/** Asks for one of many things, of which the user may type a part of the name. */
export function SearchList<Code extends string>({ choices, onPick, onClose }: Props<Code>) {
  const [search, setSearch] = useState('')
  // A search of spaces alone is trimmed to nothing, which every name contains, so the whole list
  // stays. The match may be anywhere in the name: "norw" and "way" both find Norway.
  const wanted = search.trim().toLowerCase()
  return (
    <WindowModal transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      <Pressable aria-label={i18n.t('LAUNCH_ERROR_DIALOG_CLOSE_BUTTON')} onPress={onClose} style={styles.backdrop} />
      <View style={styles.panel}>
        <TextInput
          placeholder={i18n.t('SEARCH')}
          aria-label={i18n.t('SEARCH')}
          autoCorrect={false}
          value={search}
          onChangeText={setSearch}
          style={styles.search}
        />
        <FlatList
          data={choices.filter(({ name }) => name.toLowerCase().includes(wanted))}
          keyExtractor={({ code }) => code}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <Touchable
              onPress={() => {
                // The pick comes first, while the list is still open; the caller needn't close it
                // in `onPick`.
                onPick(item)
                onClose()
              }}
              style={styles.row}
            >
              <TextBase variant="bodyLarge" numberOfLines={1} style={styles.name}>
                {item.flag && `${item.flag}  `}
                {item.name}
              </TextBase>
            </Touchable>
          )}
        />
      </View>
    </WindowModal>
  )
}

/**
 * The backdrop takes the height that the panel leaves. The panel is 500 high but at most 80% of
 * the window, so on a window of 600 it gets 480 and some backdrop is left to press. Its negative
 * top margin draws it over the backdrop's lower edge, so that the dark colour, and not a gap,
 * shows behind the rounded corners.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: '#00000080' },
  panel: {
    height: 500,
    maxHeight: '80%',
    marginTop: -sizes.radius4,
    paddingTop: sizes.spacing4,
    borderTopLeftRadius: sizes.radius4,
    borderTopRightRadius: sizes.radius4,
    backgroundColor: '#fff',
  },
  search: {
    ...AppTypography.bodyLarge,
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: sizes.spacing5,
    borderBottomWidth: 1,
    borderColor: '#C6C6C6',
    color: colors.onPrimary,
  },
  row: { height: 40, justifyContent: 'center', paddingHorizontal: sizes.spacing5 },
  name: { color: colors.onPrimary },
})
