/*
 * Sample views of the kit's small parts: icons, spinners, a status wrapper, dividers and tooltips.
 * Each entry is a component without props, and the two style constants are shared between them.
 */
import hourglass from '@iconify-icons/ph/hourglass-medium-fill'
import info from '@iconify-icons/ph/info-fill'
import { View } from 'react-native'
import { AppIcons, Mark } from './AppIcons'
import { Divider } from './Divider'
import { Icon } from './Icon'
import { LoadingSpinner } from './LoadingSpinner'
import { Spinner } from './Spinner'
import { StatusWrapper } from './StatusWrapper'
import { Tooltip } from './Tooltip'
import { TextVariants } from './texts/TextVariants'

/**
 * Entries that need more spread it and add to it, so a change here reaches the icons, the upright
 * divider and the tooltips alike.
 */
const row = { flexDirection: 'row', alignItems: 'center', gap: 12 } as const
const card = { padding: 12, borderRadius: 6, backgroundColor: '#28292F' }

export const examples = {
  Icons: () => (
    <View style={row}>
      <Icon image={AppIcons.coinIconSvg} size={96} />
      <Icon image={AppIcons.coinIconSvg} size={32} />
      <Icon image={AppIcons.coinIconSvg} size={16} />
      <Icon image={Mark} size={44} color="#9FF300" />
      <Icon image={info} size={30} />
      <Spinner />
    </View>
  ),
  'Loading spinner': () => (
    <View style={{ height: 80 }}>
      <LoadingSpinner />
    </View>
  ),
  'Status wrapper': () => (
    <StatusWrapper
      text="Pending"
      color="#f5be55"
      textColor="on-custom-yellow"
      icon={<Icon image={hourglass} size={12} color="#000" />}
    >
      <View style={card}>
        <TextVariants.LabelLarge text="PayPal" />
      </View>
    </StatusWrapper>
  ),
  // The lying divider stands between blocks of a column, the upright one in a row. That row has a
  // fixed height of 20, which gives the line a length to fill.
  Divider: () => (
    <View>
      <TextVariants.LabelLarge text="Above" />
      <Divider />
      <View style={{ ...row, height: 20 }}>
        <TextVariants.LabelLarge text="Left" />
        <Divider vertical />
        <TextVariants.LabelLarge text="Right" />
      </View>
    </View>
  ),
  // The same tooltip at the left edge, in the middle and at the right edge, where its words have
  // different room to open. The place serves only as the key.
  Tooltip: () => (
    <View style={{ ...row, justifyContent: 'space-between' }}>
      {['left', 'center', 'right'].map(place => (
        <Tooltip key={place} title="Coins that you earn with special games count towards your level.">
          <Icon image={info} />
        </Tooltip>
      ))}
    </View>
  ),
}
