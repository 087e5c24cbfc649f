/*
 * Lists the payout options by category and opens the one that is touched. Once the wallet's
 * balance is known, and again whenever it changes, the screen has the payout store load the
 * options. The store's request status then decides between placeholder rows, a notice with a
 * retry, and the grouped rewards. A touch writes the choice to the store before it navigates, and
 * the details page gets the same reward as route parameters.
 */
import { useNavigation, useScrollToTop } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { SectionList, StyleSheet, View } from 'react-native'
import { QVEvents } from '@/core/analytics/QVEvents'
import { i18n } from '@/core/i18n/i18n'
import { appTheme } from '@/core/theme/appTheme'
import { useDependency } from '@/ui/hooks/useDependencies'
import { useScreenLogging } from '@/ui/hooks/useScreenLogging'
import { AppBarVariants, CardShimmerView, CoinCounterVariants, TextVariants } from '@/ui/kit'
import type { Section } from '@/util/lists'
import { ROUTES } from '@/util/navigation/routes'
import { groupOptionsByCategory, type OptionWithCategory } from '@/util/payout/payoutSections'
import { RequestStatus } from '@/util/requestStatus'
import { capitalizeFirstLetter } from '@/util/texts'
import { FailedLoad } from '../components/FailedLoad'
import { RewardCard } from '../components/rewards/RewardCard'

/** Stands for rewards that are still loading. */
const PLACEHOLDERS: Section<OptionWithCategory | null>[] = Array.from({ length: 3 }, () => ({
  title: '',
  data: Array(5).fill(null),
}))

/** The tab that lists what coins can be turned into. */
export const RewardsScreen = observer(() => {
  const navigation = useNavigation()
  const [walletStore] = useDependency('WalletStore')
  const [payoutStore] = useDependency('CorePayoutStore')
  const { balance } = walletStore ?? {}
  // Before the store is there the result is undefined, which is neither loading nor failed: the
  // list is simply empty and shows no notice.
  const { payoutTypes = [], getPayoutTypesRequestResult: loadResult } = payoutStore ?? {}
  // A catalogue without rewards is none, and would leave the page empty.
  const hasFailed =
    loadResult === RequestStatus.FAILURE || (loadResult === RequestStatus.SUCCESSFUL && payoutTypes.length === 0)
  // Lets React Navigation scroll the list back to its top when the tab that is already open is
  // pressed again.
  const list = useRef<SectionList<OptionWithCategory | null>>(null)
  useScrollToTop(list)
  useScreenLogging(QVEvents.REWARDS_SCREEN_SHOW)

  // The user's coins also decide what the backend offers.
  useEffect(() => {
    // A balance of 0 is known and loads the options too; only undefined waits.
    if (balance !== undefined) payoutStore?.getPayoutTypes()
  }, [balance, payoutStore])

  // Both store fields are set before the navigation, so that the details page finds them filled
  // when it first draws.
  const openReward = (reward: OptionWithCategory) => {
    payoutStore?.setCategory(reward.category)
    payoutStore?.setPayoutOption(reward.option)
    navigation.navigate(ROUTES.REWARD_DETAILS, reward)
  }

  // While loading, three sections of five null rows make 15 shimmering cards. Such a row has no
  // type or id, so the index at the end of the key tells them apart: "undefined undefined 0", then
  // "undefined undefined 1". Real rows keep the index too, which also separates options with the
  // same type and id.
  return (
    <View style={styles.screen}>
      <AppBarVariants.MainTitle
        titleText={i18n.t('NAVIGATION_REWARDS')}
        backgroundColor={colors.primarySurface}
        coinCounterComponent={<CoinCounterVariants.Filled onPress={() => navigation.navigate(ROUTES.WALLET)} />}
      />
      <SectionList
        ref={list}
        sections={loadResult === RequestStatus.LOADING ? PLACEHOLDERS : groupOptionsByCategory(payoutTypes)}
        keyExtractor={(row, index) => `${row?.option.type} ${row?.option.id} ${index}`}
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        renderSectionHeader={({ section }) => <ProviderTitle title={section.title} />}
        renderItem={({ item }) =>
          item ? (
            <Reward reward={item} availableCoins={balance ?? 0} onPress={() => openReward(item)} />
          ) : (
            <CardShimmerView isLoading style={styles.placeholder} />
          )
        }
        ItemSeparatorComponent={() => <View style={styles.rowGap} />}
        renderSectionFooter={() => <View style={styles.sectionGap} />}
        ListHeaderComponent={
          <FailedLoad hasFailed={hasFailed} load={() => payoutStore?.getPayoutTypes()} style={styles.notice} />
        }
      />
    </View>
  )
})

/**
 * An empty title marks a section of placeholders and gets a shimmering bar in place of the
 * heading.
 */
const ProviderTitle = ({ title }: { title: string }) => (
  <View style={styles.title}>
    {title ? (
      <TextVariants.TitleLarge role="heading" text={title} style={{ textAlign: 'left' }} />
    ) : (
      <CardShimmerView isLoading style={styles.titlePlaceholder} />
    )}
  </View>
)

interface RewardProps {
  reward: OptionWithCategory
  /**
   * The screen passes 0 as long as the balance isn't known.
   */
  availableCoins: number
  onPress: () => void
}

/**
 * An empty image path or name of the category falls through to the option's own, as || skips empty
 * strings. The amounts use ?? instead, which keeps a real 0 and replaces only what is missing.
 */
const Reward = ({ reward: { option, category }, ...props }: RewardProps) => (
  <RewardCard
    image={category.imagePath || option.imagePath}
    title={capitalizeFirstLetter(category.name || option.type)}
    currency={option.payout?.currency ?? 'USD'}
    amount={option.payout?.amount ?? 0}
    requiredCoins={option.units ?? 0}
    {...props}
  />
)

/**
 * The components above read these only when they are drawn, by which time the module has run to
 * its end. The styles below need them at once, so this line must stay before them.
 */
const { colors, sizes } = appTheme

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { paddingTop: sizes.spacing2, paddingHorizontal: sizes.spacing4 },
  notice: { marginBottom: sizes.spacing4 },
  title: { marginBottom: sizes.spacing2 },
  titlePlaceholder: { width: '30%', height: 28 },
  placeholder: { height: 88 },
  rowGap: { height: sizes.spacing2 },
  sectionGap: { height: sizes.spacing6 },
})
