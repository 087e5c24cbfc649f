/*
 * Shows every shop category in a scrolling row, with the selection kept in state as in a real tab
 * bar.
 */
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { CategoryMap } from '@/util/payout/voucherCategories'
import { CategoryItem } from './CategoryItem'

/**
 * The map's keys are what CategoryItem looks up, so each name finds its entry.
 */
const names = Object.keys(CategoryMap)

function Categories() {
  const [selected, setSelected] = useState(names[0])
  return (
    <ScrollView horizontal style={{ margin: -16 }}>
      {names.map(name => (
        <CategoryItem
          key={name}
          category={{ merchantName: name }}
          isSelected={name === selected}
          onClick={() => setSelected(name)}
        />
      ))}
    </ScrollView>
  )
}

export const examples = { 'All in a row': Categories }
