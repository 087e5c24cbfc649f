/*
 * Shows a boost banner while its time runs and while it waits to be started.
 */
import { View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { Icon } from '../Icon'
import { Pictures } from '../Pictures'
import { BoosterBanner } from './BoosterBanner'

/**
 * The times are fixed samples: 3599 is a second short of an hour, 200,000 more than two days. The
 * width of 330 counts only because `isList` is set. The last example leaves out `endsIn`, which
 * brings up the button.
 */
export const examples = {
  Running: () => (
    <View style={{ gap: 8 }}>
      <BoosterBanner
        icon={<Icon image={Pictures.comet} size={45} />}
        title="Mega Boost"
        description="3x coins for next hour!"
        color="#77E244"
        endsIn={3599}
      />
      <BoosterBanner
        icon={<Icon image={Pictures.sun} size={45} />}
        title="Weekend Boost"
        description="2x coins for next hour!"
        color="#F5BE55"
        endsIn={200_000}
        isList
        width={330}
      />
    </View>
  ),
  'Can be started': () => (
    <BoosterBanner
      icon={<Icon image={Pictures.comet} size={45} />}
      title="Mega Boost"
      description="3x coins for next hour!"
      color="#77E244"
      onPress={() => {}}
      buttonShowEvent={QVEvents.BOOST_TRIPLE_ACTIVATE_BUTTON_SHOW}
      buttonClickEvent={QVEvents.BOOST_TRIPLE_ACTIVATE_BUTTON_CLICK}
    />
  ),
}
