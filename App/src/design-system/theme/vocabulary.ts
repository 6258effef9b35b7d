/*
 * Gives types to the words that widgets accept. The first group is derived from the tables of the
 * theme, so a new row there is a new word here with no edit; the unions after it are written out
 * by hand and change only here. The imports are types only and vanish when compiled, which lets
 * spacing.ts and others import from this module while it refers to their tables. Nothing is
 * checked at run time, so code that reads a layout still has to cope with unknown words.
 */
import type { cardColours, gradients, opacities, screenColours, textColours } from './colours';
import type { coinFiles } from './icons';
import type { badgeLooks, buttonLooks, pillLooks } from './looks';
import type { boxPaddingUnits, iconSizes, marginUnits, pillSizes, radii } from './sizes';
import type { orderTypes } from './statuses';
import type { fontFamilies, textSizes } from './texts';

// The words that layouts and screens send to widgets: matched exactly, capitals included.

export type CardColour = keyof typeof cardColours;
/**
 * `textStyle` falls back to white for a name outside this list.
 */
export type TextColour = keyof typeof textColours;
export type ScreenColour = keyof typeof screenColours;
/**
 * A gradient without stops of its own for the light theme shows the same stops in both themes.
 */
export type Gradient = keyof typeof gradients;
export type Opacity = keyof typeof opacities;
export type Coin = keyof typeof coinFiles;
/**
 * Not interchangeable with PaddingKey, although many words are in both: on a screen of normal
 * height "md" is 6 units or 24 pixels as a margin, but 5 units or 20 pixels as a padding.
 */
export type MarginKey = keyof typeof marginUnits;
/**
 * Taken from the table of boxes, which is larger than that of cards. "7b" is valid here and gives
 * a box 28 pixels on a screen of normal height, yet the card table has no such key, so a card gets
 * no padding from it.
 */
export type PaddingKey = keyof typeof boxPaddingUnits;
/**
 * Keys of a table in pixels, not in spacing units: "10b" is a radius of 20, while the padding
 * "10b" is 40 on a screen of normal height.
 */
export type Radius = keyof typeof radii;
/**
 * The sides of icons are pixels as well, and short screens do not shrink the table.
 */
export type Size = keyof typeof iconSizes;
/**
 * Only the variants of running text. The labels of controls take their sizes from `labelSizes`,
 * whose keys are words such as "sm".
 */
export type TextVariant = keyof typeof textSizes;
/**
 * The keys are numeric, so this is a union of numbers: 700, not "700". TextLook therefore adds the
 * form in quotes, and `fontOf` turns either into a string before its lookup.
 */
export type Weight = keyof typeof fontFamilies;
export type ButtonVariant = keyof typeof buttonLooks;
/**
 * "ghostCritical" is a row of the look table but not a word for layouts: it stands for the variant
 * "ghost" together with the action "critical". The row is still built and tested with the others.
 */
export type PillVariant = Exclude<keyof typeof pillLooks, 'ghostCritical'>;
export type PillSize = keyof typeof pillSizes;
/**
 * In lower case except for "Cancelled". A state in the server's capitals has to go through
 * `badgeVariants` first.
 */
export type BadgeVariant = keyof typeof badgeLooks;
export type OrderType = (typeof orderTypes)[keyof typeof orderTypes];

export type AssetGridSpacing = 'small' | 'large';
/**
 * The four values that React Native's TextInput takes for `autoCapitalize`.
 */
export type AutoCapitalize = 'none' | 'sentences' | 'words' | 'characters';
export type BadgeSize = 'sm' | 'md' | 'lg';
export type BannerVariant = 'primary' | 'secondary' | 'tertiary' | 'quaternary';
/**
 * Fewer words than `buttonPaddings` has rows: "mediumFluid" and "mediumUntitled" are cases of
 * "medium", not sizes that a layout can ask for.
 */
export type ButtonSize = 'large' | 'medium' | 'small';
export type CarouselVariant = 'scroll_view' | 'horizontal' | 'fullScreen' | 'vertical';
export type ChipColour = 'green' | 'red' | 'grey';
export type CollapsibleCardVariant = 'primary' | 'secondary';
/**
 * The symbols themselves, not currency codes such as INR.
 */
export type Currency = '₹' | '$';
export type CurrentBalanceCardVariant = 'primary' | 'secondary';
export type DatePickerFormat = 'dmy' | 'my' | 'yy' | 'y';
export type DatePickerMode = 'date' | 'time' | 'datetime';
/**
 * Two of the values of React Native's `ellipsizeMode`; "head" and "middle" are not accepted.
 */
export type EllipsizeMode = 'tail' | 'clip';
export type FormattedInputSpacing = 'zero' | 'two' | 'four';
/**
 * Each of these is also a MarginKey, but the list is separate: "xxxxl" and steps like "4b" are
 * margins only.
 */
export type HeaderMargin = 'xxxl' | 'xxl' | 'xl' | 'lg' | 'md' | 'sm' | 'xs' | 'xxs';
export type IconPosition = 'top' | 'bottom' | 'left' | 'right' | 'forward_leading';
/**
 * The same five words as PillSize, kept apart from it: a new row in `pillSizes` does not add a
 * size for inputs. `labelSizes` has a row for each of them.
 */
export type InputSize = 'xs' | 'sm' | 'md' | 'lg' | 'xl';
export type InputVariant = 'text' | 'number' | 'digits' | 'email' | 'password' | 'pattern';
export type KeyboardAppearance = 'default' | 'light' | 'dark';
export type MarketStatus = 'UP' | 'DOWN';
// biome-ignore format: a list reads best in rows
export type MascotColour =
  | 'neon_green' | 'white' | 'grey' | 'green' | 'pink' | 'blue' | 'blue03' | 'green09' | 'white_stroke';
export type MascotExpression = 'smile';
export type NewsCardVariant = 'horizontal' | 'vertical' | 'overlay' | 'overlay-header';
export type Orientation = 'vertical' | 'horizontal';
/**
 * Goes with the variant "ghost" to select the "ghostCritical" look.
 */
export type PillAction = 'critical';
/**
 * Narrower than IconPosition, which also knows "top", "bottom" and "forward_leading".
 */
export type PillIconPosition = 'left' | 'right';
export type ProfileRowState = 'active' | 'inactive' | 'completed';
export type QuestionType = 'poll' | 'quiz';
export type ResizeMode = 'cover' | 'contain' | 'stretch' | 'repeat' | 'center';
export type TabHeaderVariant = 'pill_header' | 'text_header';
export type TextAlign = 'left' | 'right' | 'center' | 'justify';
export type TextInputVariant = 'primary' | 'wallet';
export type ToastPosition = 'top' | 'bottom';
export type ToastVariant = 'positive' | 'pending' | 'error' | 'action' | 'custom';
// biome-ignore format: a list reads best in rows
export type TransactionStatus =
  | 'completed' | 'initiated' | 'pending' | 'failed' | 'timeout' | 'rejected' | 'debited' | 'credited';
export type UserInvestmentInfoVariant = 'new' | 'verified' | 'invested';

/** The loading skeleton of a whole screen. */
// biome-ignore format: a list reads best in rows
export type ShimmerType =
  | 'home' | 'market' | 'crypto_home' | 'asset' | 'portfolio' | 'orderHistory' | 'learn' | 'kyc' | 'kyc_steps'
  | 'rewards' | 'profile' | 'earn_onboarding' | 'manage_earn' | 'select_earn' | 'invite_contact'
  | 'portfolio_transaction_history' | 'manage_sip' | 'story' | 'discover' | 'profile_mandate' | 'trade_preview'
  | 'deposit_payment' | 'ie_kyc_verifying_details';

/** The app's own icons. The file host has more: a picture of any other name there can be drawn as well. */
// biome-ignore format: a list reads best in rows
export type IconName =
  | 'account_close' | 'additional_details_black_04' | 'app_download_purple' | 'arrow_down_red'
  | 'arrow_up_green' | 'available_green' | 'axis_bank' | 'backspace_white' | 'bank_black' | 'bank_blue'
  | 'bank_white' | 'bfl_blue' | 'bottom_arrow_white' | 'bottom_triangle_arrow_white' | 'box_grey'
  | 'box_white' | 'buy_sell_white' | 'calendar_star' | 'check_box_blue' | 'chevron_right_blue'
  | 'circle_grey' | 'circled_check_green' | 'circled_close_green' | 'circled_close_grey'
  | 'circled_close_white' | 'circled_cross_blue' | 'circled_cross_red' | 'circled_info_black'
  | 'circled_info_white'
  | 'circled_right_wrong_black' | 'circled_tick_black' | 'circled_tick_green' | 'circled_tick_white'
  | 'close_black' | 'close_black_04' | 'close_white' | 'copy_black' | 'copy_blue' | 'copy_white'
  | 'crypto_symbol_black' | 'crypto_symbol_blue' | 'crypto_symbol_grey' | 'crypto_symbol_lime_green'
  | 'crypto_symbol_neon' | 'crypto_symbol_purple' | 'crypto_symbol_white' | 'cryptocurrency_white'
  | 'dividend' | 'down_arrow_on_line_action' | 'down_arrow_on_line_error' | 'down_arrow_on_line_grey'
  | 'down_arrow_on_line_pending' | 'down_arrow_on_line_positive' | 'down_triangle_arrow_white'
  | 'down_triangle_white' | 'download_green' | 'earn_white' | 'edit_black' | 'edit_blue' | 'edit_white'
  | 'eye_black' | 'eye_white' | 'face_white' | 'facebook_white' | 'failed_pink' | 'failed_white' | 'fd_blue'
  | 'filter_white' | 'fingerprint_white' | 'general_white' | 'gift_grey' | 'gift_white' | 'glasses_white'
  | 'gpay' | 'hdfc_bank' | 'history_white' | 'home_blue' | 'home_grey' | 'home_white' | 'icici_bank'
  | 'id_grey' | 'id_white' | 'ie_symbol_blue' | 'info_grey' | 'info_grey01' | 'info_white' | 'instagram_white'
  | 'kyc_white' | 'learn_blue' | 'learn_grey' | 'left_arrow_white' | 'linkedin_white' | 'lock_neon'
  | 'market_blue' | 'market_grey' | 'medal_white' | 'mf_asset_purple' | 'money_tree_blue' | 'moon_white'
  | 'mute_white' | 'mutual_funds_white' | 'neon_green_triangle' | 'neon_red_triangle' | 'not_available_red'
  | 'notification_add_white' | 'notification_white' | 'notification_with_hook_white' | 'orvanta_logo'
  | 'orvanta_logo_white' | 'pause_green' | 'paytm' | 'pending_orange' | 'people_white' | 'percentage_blue'
  | 'phone_black' | 'phone_pe' | 'play_white' | 'portfolio_blue' | 'portfolio_grey' | 'profile_black_04'
  | 'profile_grey' | 'profile_white' | 'profile_with_id_black_04' | 'profile_with_id_grey'
  | 'profile_with_id_white' | 'public_white' | 'rate_us_white' | 'read_more_blue' | 'refresh_black'
  | 'report_white' | 'review_white' | 'rewards_black' | 'rewards_blue' | 'rewards_grey' | 'right_arrow_black'
  | 'right_arrow_grey' | 'right_arrow_white' | 'right_triangle_arrow_black' | 'right_triangle_arrow_black_04'
  | 'right_triangle_arrow_black_rounded' | 'right_triangle_arrow_grey' | 'right_triangle_arrow_neon'
  | 'right_triangle_arrow_white' | 'rupee_blue' | 'rupee_icon' | 'safe_shield_blue' | 'sbi_bank'
  | 'search_black' | 'search_green' | 'search_white' | 'settings_white' | 'share_black' | 'share_blue'
  | 'share_white' | 'shield_blue' | 'shield_check_star' | 'shield_one_time' | 'smiley_blue' | 'sort'
  | 'sort_blue' | 'sort_grey01' | 'star_filled_blue' | 'star_filled_neon_green' | 'star_grey' | 'star_white'
  | 'star_yellow' | 'support_white' | 'telegram_white' | 'tick_white' | 'time_grey' | 'timer_white'
  | 'top_right_arrow_black' | 'trade_white' | 'trusted_brand_blue' | 'twitter_white' | 'unmute_white'
  | 'up_arrow_green' | 'up_arrow_on_line_action' | 'up_arrow_on_line_grey' | 'up_triangle_white' | 'upi'
  | 'us_stock_grey' | 'us_stock_purple' | 'us_stocks_white' | 'user_black' | 'user_box_white' | 'user_white'
  | 'volume_off_white' | 'volume_white' | 'w8_ben_fee' | 'wallet_white' | 'watchlist_white' | 'whatsapp'
  | 'withdraw_white' | 'youtube_white';
