/*
 * Checks how the payout catalogue is normalized, split into cash and voucher categories, and
 * grouped into sections. The tests share three payout types made by small factories: one for
 * PayPal, one without options and one voucher shop. Tests that need a variant spread a shared type
 * into a copy, so the shared ones stay as they are.
 */
import type { PayoutOption, PayoutTypeData } from '@/core/payoutCatalogue'
import { installPlatform } from '@/platform/platform'
import { SimulatedPhone } from '@/platform/simulated/SimulatedPhone'
import {
  convertPayoutTypeToPayoutCategory,
  getCashPayouts,
  getMerchantTypes,
  getVoucherCategoriesFromPayoutTypes,
  sortPayoutTypes,
} from './payoutCategories'
import {
  getOptionsForCategory,
  getOptionsForMerchantType,
  getPaypalOptionsWithCategory,
  groupOptionsByCategory,
} from './payoutSections'

const makeType = (changes: Partial<PayoutTypeData> = {}): PayoutTypeData => ({
  id: 1,
  name: 'PayPal',
  imagePath: 'paypal.png',
  description: 'Cash',
  place: 1,
  options: [],
  ...changes,
})
/**
 * Ids are positions and so repeat from type to type; the tests tell options apart by their price.
 */
const makeOptions = (type: string, ...units: number[]): PayoutOption[] =>
  units.map((price, index) => ({ id: index, type, units: price }))
const listedUnder = (merchantName: string, merchantTypeId: number, categoryPlace = 0) => ({
  merchantName,
  merchantTypeId,
  categoryPlace,
  merchantTypePlace: 0,
})

/**
 * Dear before cheap, so the order by price has to come from the code under test.
 */
const paypal = makeType({ provider: 'PayPal', options: makeOptions('paypal', 5000, 1000) })
/**
 * Without options it has no kind: neither cash nor voucher.
 */
const empty = makeType({ id: 2, name: 'Empty' })
const shoes = makeType({
  id: 3,
  name: 'Shoe Barn',
  merchantTypes: [listedUnder('Shoes', 4, 2)],
  options: makeOptions('voucherSponsored', 300, 200),
})

test('highlighted vouchers move to the front, other options stay; ids come out plain', () => {
  const options = ['A', 'B', 'C', 'D'].map(name => ({ id: 1, name, highlighted: name === 'B' || name === 'D' }))
  const order = (type: string) => {
    const [sorted] = sortPayoutTypes([makeType({ options: options.map(option => ({ ...option, type })) })])
    return sorted.options.map(({ name }) => name).join('')
  }
  // B and D are highlighted. The sort is stable, so B stays before D and A before C: BDAC. Options
  // that aren't sponsored vouchers aren't sorted at all.
  expect([order('voucherSponsored'), order('paypal')]).toEqual(['BDAC', 'ABCD'])

  // An id may arrive as an object that carries the type too. It comes out flat, while the received
  // record keeps its nested id.
  const received = makeType({ options: [{ id: { id: 7, type: 'paypal' } }] })
  expect(sortPayoutTypes([received, empty]).map(type => type.options)).toEqual([[{ id: 7, type: 'paypal' }], []])
  expect(received.options[0].id).toEqual({ id: 7, type: 'paypal' })
})

test('categories are distinct by id, and cash and vouchers part', () => {
  // The ids 1 and 3 come twice; the later ones are named so that a wrong winner would show.
  const types = [paypal, empty, shoes, makeType({ id: 1, name: 'Later' }), { ...shoes, name: 'Later' }]
  expect(convertPayoutTypeToPayoutCategory(types).map(({ name }) => name)).toEqual(['PayPal', 'Empty', 'Shoe Barn'])
  expect(convertPayoutTypeToPayoutCategory([empty])[0]).toMatchObject({
    optionType: '',
    provider: '',
    merchantTypes: [],
    promotionImagePath: '',
  })
  // The type without options is missing here too, though its kind isn't that of a voucher.
  expect(getCashPayouts(types)).toMatchObject([{ name: 'PayPal', optionType: 'paypal' }])
  // Voucher categories keep their gaps: the provider stays undefined instead of becoming ''.
  expect(getVoucherCategoriesFromPayoutTypes(types)).toMatchObject([{ name: 'Shoe Barn', provider: undefined }])
})

test('a shop category that the app does not know is logged and left out', () => {
  const phone = new SimulatedPhone()
  installPlatform(phone.platform)
  const electronics = listedUnder('Electronics', 3)
  // Electronics comes twice and is kept once. Every plain object inherits toString, so a lookup
  // that isn't limited to own keys would take that name for a known category.
  const merchantTypes = getMerchantTypes([
    { merchantTypes: [electronics, listedUnder('Garden', 9)] },
    { merchantTypes: undefined },
    { merchantTypes: [electronics, listedUnder('toString', 10)] },
  ])
  expect(merchantTypes).toEqual([electronics])
  expect(phone.callsOf('crashReporter', 'recordError').map(([error]) => (error as Error).message)).toEqual([
    'Unknown merchant type 9 | Garden',
    'Unknown merchant type 10 | toString',
  ])
})

test('options are grouped by provider, the cheapest first', () => {
  const tango = makeType({ id: 5, provider: 'Tango', options: makeOptions('tango', 700) })
  // Same provider as the PayPal type but another id; its price of 3000 falls between 1000 and
  // 5000.
  const more = { ...paypal, id: 6, options: makeOptions('paypal', 3000) }
  const sections = groupOptionsByCategory([paypal, tango, shoes, more, empty])
  // The shoe type has no provider, so its title is ''. The type without options brings no section.
  expect(sections.map(({ title, data }) => [title, data.map(({ option }) => option.units)])).toEqual([
    ['PayPal', [1000, 3000, 5000]],
    ['Tango', [700]],
    ['', [200, 300]],
  ])
  // The options of both PayPal types are mixed by price, and each still knows its own category.
  expect(sections[0].data.map(({ category }) => category.id)).toEqual([1, 6, 1])
})

test('options are found by shop category and by category', () => {
  const first = makeType({ id: 4, merchantTypes: [listedUnder('Shoes', 4, 1)], options: makeOptions('x', 50) })
  // The type with place 1 is given last but comes out first. The two options with place 2 keep
  // their order, 300 before 200: here price doesn't count.
  const listed = getOptionsForMerchantType('Shoes', [shoes, paypal, first])
  expect(listed.map(({ option, categoryPosition }) => [option.units, categoryPosition])).toEqual([
    [50, 1],
    [300, 2],
    [200, 2],
  ])

  // The first type has the same name but another provider, so a search by name alone would stop at
  // it and find no options.
  const types = [{ ...paypal, provider: 'Other', options: [] }, paypal, shoes]
  const [, , voucher] = convertPayoutTypeToPayoutCategory([paypal, empty, shoes])
  expect(getOptionsForCategory(convertPayoutTypeToPayoutCategory([paypal])[0], types)).toBe(paypal.options)
  // The converted category has the provider '' where the type has none; the two must count as
  // equal.
  expect(getOptionsForCategory(voucher, types)).toBe(shoes.options)
  expect([getOptionsForCategory(undefined, types), getOptionsForCategory(voucher)]).toEqual([[], []])

  // The first type is passed over, since without options it has no kind.
  expect(getPaypalOptionsWithCategory(types)).toMatchObject({ options: paypal.options, category: { id: 1 } })
  expect(getPaypalOptionsWithCategory([shoes])).toEqual({ options: [], category: undefined })
})
