/*
 * Holds the title, image and colour of each shop category. The table is built when the module is
 * first loaded and translates its titles right then, so the translations must be ready before
 * anything imports it. The keys are compared to the letter with the names that the backend sends:
 * 'Food & Gourmet' is found, 'Food and Gourmet' isn't. In payoutCategories, getMerchantTypes logs
 * and drops names without a row. As the table is a plain object, test for an own key before using
 * a name from outside.
 */
import type { ImageSourcePropType } from 'react-native'
import { i18n, type TranslationKey } from '@/core/i18n/i18n'

/**
 * One row of the table. The table is typed as partial, so a lookup by name may be undefined for
 * the compiler, and code that reads a row has to deal with that even after getMerchantTypes has
 * filtered the names.
 */
interface VoucherCategory {
  /**
   * The translated text, not its key, so it must not go through i18n.t again. The key can't be
   * derived from the backend's name either: 'Apparel - Men' has CATEGORY_TITLE_MEN_APPAREL.
   */
  title: string
  /**
   * An image source as require returns it, not a path in text form. React Native's bundler
   * resolves require while it builds the app, so each row spells out its path; one put together
   * from the category's name at run time wouldn't work.
   */
  imagePath: ImageSourcePropType
  /**
   * Written as #RRGGBB. Rows may share a colour, so it can't identify a category: '#FFEFC1'
   * belongs to House & Home, Sporting Goods and Pets.
   */
  backgroundColor: string
}

/** Titles keep the language that the app started with. */
const category = (title: TranslationKey, imagePath: ImageSourcePropType, backgroundColor: string): VoucherCategory => ({
  title: i18n.t(title),
  imagePath,
  backgroundColor,
})

/** The shop categories of vouchers, by the backend's own names. Categories that are not listed here are not shown. */
// biome-ignore format: one line for each row of the table
export const CategoryMap: Partial<Record<string, VoucherCategory>> = {
  Automotive: category('CATEGORY_TITLE_AUTOMOTIVE', require('../../../res/images/Categories/automotive.webp'), '#FFDFD5'),
  'Babies & Kids': category('CATEGORY_TITLE_BABIES_KIDS', require('../../../res/images/Categories/babies_n_kids.webp'), '#F5ECFF'),
  'Car Rental': category('CATEGORY_TITLE_CAR_RENTAL', require('../../../res/images/Categories/car_rental.webp'), '#E7F8FF'),
  'Department Stores': category('CATEGORY_TITLE_DEPARTMENT_STORES', require('../../../res/images/Categories/department_stores.webp'), '#D4F5FF'),
  Electronics: category('CATEGORY_TITLE_ELECTRONICS', require('../../../res/images/Categories/electronics.webp'), '#DFFFE6'),
  'Food Delivery': category('CATEGORY_TITLE_FOOD_DELIVERY', require('../../../res/images/Categories/food_delivery.webp'), '#DFFFE6'),
  'Food & Gourmet': category('CATEGORY_TITLE_FOOD_GOURMET', require('../../../res/images/Categories/food_n_gourmet.webp'), '#FFF8C2'),
  'Gifts & Flowers': category('CATEGORY_TITLE_GIFTS_FLOWERS', require('../../../res/images/Categories/gifts_n_flowers.webp'), '#F9F3FF'),
  'Health & Beauty': category('CATEGORY_TITLE_HEALTH_BEAUTY', require('../../../res/images/Categories/health_n_beauty.webp'), '#DDECFF'),
  'Home Appliances': category('CATEGORY_TITLE_HOME_APPLIANCES', require('../../../res/images/Categories/home_appliances.webp'), '#F1F1F1'),
  'House & Home': category('CATEGORY_TITLE_HOUSE_HOME', require('../../../res/images/Categories/house_n_home.webp'), '#FFEFC1'),
  'Apparel - Men': category('CATEGORY_TITLE_MEN_APPAREL', require('../../../res/images/Categories/men_apparel.webp'), '#FFDBE3'),
  'Movies & Music': category('CATEGORY_TITLE_MOVIES_MUSIC', require('../../../res/images/Categories/movies_n_music.webp'), '#FFDBE3'),
  'Phones & Wireless': category('CATEGORY_TITLE_PHONE_WIRELESS', require('../../../res/images/Categories/phone_n_wireless.webp'), '#FFF0F1'),
  'Photo Services': category('CATEGORY_TITLE_PHOTO_SERVICES', require('../../../res/images/Categories/photo_services.webp'), '#E5FFD8'),
  'Apparel - Plus, Petite & Tall': category('CATEGORY_TITLE_PLUS_PETITE_TALL', require('../../../res/images/Categories/plus_petite_tall.webp'), '#FFF3ED'),
  'Satellite TV & Radio': category('CATEGORY_TITLE_TV_RADIO', require('../../../res/images/Categories/satellite_tv_n_radio.webp'), '#E5F1FF'),
  Shoes: category('CATEGORY_TITLE_SHOES', require('../../../res/images/Categories/shoes.webp'), '#FFD8D3'),
  'Sporting Goods': category('CATEGORY_TITLE_SPORTING_GOODS', require('../../../res/images/Categories/sporting_goods.webp'), '#FFEFC1'),
  Sunglasses: category('CATEGORY_TITLE_SUNGLASSES', require('../../../res/images/Categories/sunglasses.webp'), '#E2EAFF'),
  'Toys & Games': category('CATEGORY_TITLE_TOYS_GAMES', require('../../../res/images/Categories/toys_n_games.webp'), '#FFEFE1'),
  Travel: category('CATEGORY_TITLE_TRAVEL', require('../../../res/images/Categories/travel.webp'), '#C8E3FF'),
  'Vitamins & Supplements': category('CATEGORY_TITLE_VITAMINS', require('../../../res/images/Categories/vitamins.webp'), '#E6F5FF'),
  'Apparel - Women': category('CATEGORY_TITLE_WOMEN_APPAREL', require('../../../res/images/Categories/women_apparel.webp'), '#FFE2C1'),
  Apps: category('CATEGORY_TITLE_APPS', require('../../../res/images/Categories/apps.webp'), '#FBD4D4'),
  Entertainment: category('CATEGORY_TITLE_ENTERTAINMENT', require('../../../res/images/Categories/entertainment.webp'), '#FBD1C9'),
  Pets: category('CATEGORY_TITLE_PETS', require('../../../res/images/Categories/pets.webp'), '#FFEFC1'),
  Restaurants: category('CATEGORY_TITLE_RESTAURANTS', require('../../../res/images/Categories/restaurants.webp'), '#F1F1F1'),
  Supermarkets: category('CATEGORY_TITLE_SUPERMARKETS', require('../../../res/images/Categories/supermarkets.webp'), '#FFDFC1'),
  'Best Offers': category('CATEGORY_TITLE_BEST_OFFERS', require('../../../res/images/Categories/best_offers.webp'), '#FFDFC1'),
}
