// Written by the picture script from its table; do not edit.
import { sharpPicture as sharp } from '@/platform/sharpPicture';

const size = {
  logo_grey_scale: { width: 768, height: 444, resizeMode: 'stretch' },
  page_thumbnail_1: { width: 144, height: 120, resizeMode: 'stretch' },
  page_thumbnail_2: { width: 144, height: 120, resizeMode: 'stretch' },
  page_thumbnail_3: { width: 144, height: 120, resizeMode: 'stretch' },
  program_thum_1_title: { width: 367, height: 384, resizeMode: 'stretch' },
  program_thum_2_title: { width: 801, height: 468, resizeMode: 'stretch' },
  program_thum_3_title: { width: 368, height: 392, resizeMode: 'stretch' },
  program_thum_4_title: { width: 801, height: 468, resizeMode: 'stretch' },
  programs_1: { width: 166.66666666666666, height: 166.66666666666666, resizeMode: 'stretch' },
  programs_2: { width: 166.66666666666666, height: 166.66666666666666, resizeMode: 'stretch' },
  programs_3: { width: 166.66666666666666, height: 166.66666666666666, resizeMode: 'stretch' },
  programs_4: { width: 166.66666666666666, height: 166.66666666666666, resizeMode: 'stretch' },
  sample_icon_check: { width: 14, height: 10, resizeMode: 'stretch' },
  check_off: { width: 13, height: 8.5, resizeMode: 'stretch' },
  GNB_TIT_X: { width: 23, height: 20, resizeMode: 'stretch' },
  ic_Apple_44: { width: 30, height: 30, resizeMode: 'stretch' },
  ic_Apple: { width: 17, height: 21, resizeMode: 'stretch' },
  ic_delete_12: { width: 18, height: 18, resizeMode: 'stretch' },
  Ic_feather_play_circle: { width: 24.5, height: 24.5, resizeMode: 'stretch' },
  ic_instagram: { width: 24, height: 24, resizeMode: 'stretch' },
  ic_kakao: { width: 21.5, height: 20, resizeMode: 'stretch' },
  ic_kakaotalk_44: { width: 30, height: 30, resizeMode: 'stretch' },
  ic_like_off: { width: 23, height: 20.5, resizeMode: 'stretch' },
  ic_like: { width: 21, height: 18.5, resizeMode: 'stretch' },
  ic_material_keyboard_arrow_down: { width: 11, height: 7, resizeMode: 'stretch' },
  ic_minus_10: { width: 9, height: 1, resizeMode: 'stretch' },
  ic_minus_28: { width: 14, height: 2, resizeMode: 'stretch' },
  ic_mypage_basic_24: { width: 23.5, height: 22, resizeMode: 'stretch' },
  ic_naver_44: { width: 30, height: 30, resizeMode: 'stretch' },
  ic_play: { width: 12.5, height: 15, resizeMode: 'stretch' },
  ic_plus_28: { width: 14, height: 14, resizeMode: 'stretch' },
  ic_plus_9: { width: 9, height: 9, resizeMode: 'stretch' },
  ic_Search_23: { width: 28, height: 28, resizeMode: 'stretch' },
  ic_share_20: { width: 22, height: 22, resizeMode: 'stretch' },
  ic_ShoppingBag: { width: 19.5, height: 25.5, resizeMode: 'stretch' },
  ic_star_16: { width: 16, height: 16, resizeMode: 'stretch' },
  ic_top: { width: 15.5, height: 21.5, resizeMode: 'stretch' },
  ic_youtube: { width: 30.5, height: 22.5, resizeMode: 'stretch' },
  icon_arrow_back: { width: 8, height: 13, resizeMode: 'stretch' },
  img_noList: { width: 108.5, height: 117, resizeMode: 'stretch' },
  ic_arrow_b_5_a: { width: 6, height: 9.5, resizeMode: 'stretch' },
  ic_arrow_b_5_disable: { width: 9.5, height: 6, resizeMode: 'stretch' },
  ic_check_10: { width: 13, height: 8.5, resizeMode: 'stretch' },
  ic_check_on_10: { width: 26.5, height: 17.5, resizeMode: 'stretch' },
  ic_gnb_like: { width: 23, height: 20.5, resizeMode: 'stretch' },
  ic_gnb_srh: { width: 26, height: 26, resizeMode: 'stretch' },
  ic_naver_n: { width: 17.5, height: 16, resizeMode: 'stretch' },
  sample_banner: { width: 390, height: 125, resizeMode: 'stretch' },
  ic_alarm: { width: 21.5, height: 23.5, resizeMode: 'stretch' },
  ic_arrow_b_5: { width: 9.5, height: 6, resizeMode: 'stretch' },
  ic_player_like: { width: 23, height: 20.5, resizeMode: 'stretch' },
  ic_player_lock: { width: 20, height: 23.5, resizeMode: 'stretch' },
  ic_player_share_white: { width: 22, height: 22, resizeMode: 'stretch' },
  ic_player_size_mini: { width: 20, height: 20, resizeMode: 'stretch' },
  ic_player_sound_only: { width: 25.5, height: 20.5, resizeMode: 'stretch' },
  ic_share_18: { width: 20, height: 20, resizeMode: 'stretch' },
  ic_shopping_bag_b: { width: 19.5, height: 22.5, resizeMode: 'stretch' },
  ic_star_20: { width: 20, height: 20, resizeMode: 'stretch' },
  ic_star_b_20: { width: 20, height: 20, resizeMode: 'stretch' },
  ic_star_g_20: { width: 20, height: 20, resizeMode: 'stretch' },
  ic_x_white: { width: 25.5, height: 25.5, resizeMode: 'stretch' },
  sample01: { width: 390, height: 390, resizeMode: 'stretch' },
  ic_area_active: { width: 16, height: 16.5, resizeMode: 'stretch' },
  ic_area: { width: 16, height: 16.5, resizeMode: 'stretch' },
  ic_call_cs: { width: 18, height: 18, resizeMode: 'stretch' },
  ic_child_care: { width: 36, height: 36, resizeMode: 'stretch' },
  ic_class_active: { width: 20, height: 20, resizeMode: 'stretch' },
  ic_class: { width: 20, height: 20, resizeMode: 'stretch' },
  ic_community_comment: { width: 14, height: 14, resizeMode: 'stretch' },
  ic_community_like: { width: 15, height: 14.5, resizeMode: 'stretch' },
  ic_community_write: { width: 21, height: 21, resizeMode: 'stretch' },
  ic_filter: { width: 24, height: 24, resizeMode: 'stretch' },
  ic_g_delete_12: { width: 13.5, height: 13.5, resizeMode: 'stretch' },
  ic_like_list: { width: 36, height: 36, resizeMode: 'stretch' },
  ic_location: { width: 22.5, height: 22.5, resizeMode: 'stretch' },
  ic_main_adventure: { width: 42, height: 40, resizeMode: 'stretch' },
  ic_main_community: { width: 42.5, height: 42, resizeMode: 'stretch' },
  ic_main_event: { width: 42.5, height: 42.5, resizeMode: 'stretch' },
  ic_main_find_yelu: { width: 39.5, height: 41, resizeMode: 'stretch' },
  ic_main_my_class: { width: 40, height: 41, resizeMode: 'stretch' },
  ic_main_register_class: { width: 40, height: 40, resizeMode: 'stretch' },
  ic_main_yelu_mall: { width: 42, height: 39.5, resizeMode: 'stretch' },
  ic_main_yelu_mission: { width: 39.5, height: 39, resizeMode: 'stretch' },
  ic_main_yelu_pick: { width: 39.5, height: 39.5, resizeMode: 'stretch' },
  ic_main_yelu_tube: { width: 42.5, height: 40.5, resizeMode: 'stretch' },
  ic_mall_on: { width: 31.5, height: 28, resizeMode: 'stretch' },
  ic_mall: { width: 28, height: 28, resizeMode: 'stretch' },
  ic_mandatory: { width: 9.5, height: 9, resizeMode: 'stretch' },
  ic_map_view: { width: 17, height: 17, resizeMode: 'stretch' },
  ic_marker_white: { width: 18, height: 18, resizeMode: 'stretch' },
  ic_marker: { width: 24, height: 24, resizeMode: 'stretch' },
  ic_menu_on: { width: 26.5, height: 22.5, resizeMode: 'stretch' },
  ic_menu: { width: 23.5, height: 19.5, resizeMode: 'stretch' },
  ic_permission_call: { width: 46, height: 46, resizeMode: 'stretch' },
  ic_permission_camera: { width: 46, height: 46, resizeMode: 'stretch' },
  ic_permission_location: { width: 46, height: 46, resizeMode: 'stretch' },
  ic_permission_phone: { width: 46, height: 46, resizeMode: 'stretch' },
  ic_pin_active: { width: 48, height: 48.5, resizeMode: 'stretch' },
  ic_pin: { width: 24, height: 24, resizeMode: 'stretch' },
  ic_play_list: { width: 36, height: 36, resizeMode: 'stretch' },
  ic_player_repeat_one: { width: 20, height: 23, resizeMode: 'stretch' },
  ic_player_repeat: { width: 20, height: 23, resizeMode: 'stretch' },
  ic_refresh: { width: 12.5, height: 12.5, resizeMode: 'stretch' },
  ic_regist_class: { width: 36, height: 36, resizeMode: 'stretch' },
  ic_setting: { width: 24, height: 24, resizeMode: 'stretch' },
  ic_spot_active: { width: 16, height: 16.5, resizeMode: 'stretch' },
  ic_spot: { width: 16, height: 16.5, resizeMode: 'stretch' },
  ic_teacher_active: { width: 16, height: 17, resizeMode: 'stretch' },
  ic_teacher: { width: 16, height: 17, resizeMode: 'stretch' },
  ic_top_black: { width: 14.5, height: 16.5, resizeMode: 'stretch' },
  ic_x_white_big: { width: 18, height: 18, resizeMode: 'stretch' },
  icon_ionic_ios_camera: { width: 18, height: 13.5, resizeMode: 'stretch' },
  img_mission_character_1: { width: 75, height: 75, resizeMode: 'stretch' },
  img_mission_character_2: { width: 76, height: 76, resizeMode: 'stretch' },
  img_mission_character_3: { width: 74, height: 75, resizeMode: 'stretch' },
  img_mission_character_4: { width: 71, height: 71, resizeMode: 'stretch' },
  img_no_mission: { width: 100, height: 96, resizeMode: 'stretch' },
  sample02: { width: 77, height: 77, resizeMode: 'stretch' },
  sample03: { width: 63, height: 82, resizeMode: 'stretch' },
  sample04: { width: 90, height: 90, resizeMode: 'stretch' },
  ic_black_alarm: { width: 22.5, height: 24.5, resizeMode: 'stretch' },
  ic_blue_teacher: { width: 21, height: 24.5, resizeMode: 'stretch' },
  ic_calendar: { width: 26.5, height: 26.5, resizeMode: 'stretch' },
  ic_check_green_10: { width: 13, height: 8.5, resizeMode: 'stretch' },
  ic_insta_white: { width: 17.5, height: 17.5, resizeMode: 'stretch' },
  ic_youtube_white: { width: 24.5, height: 17.5, resizeMode: 'stretch' },
  img_class_character_1: { width: 133, height: 84, resizeMode: 'stretch' },
  img_class_character_2: { width: 133, height: 84, resizeMode: 'stretch' },
  img_class_character_3: { width: 133, height: 84, resizeMode: 'stretch' },
  img_five_characters: { width: 335, height: 335, resizeMode: 'stretch' },
  sample05: { width: 350, height: 85, resizeMode: 'stretch' },
  ic_adore: { width: 20, height: 20.5, resizeMode: 'stretch' },
  ic_class_blue: { width: 14.5, height: 11.5, resizeMode: 'stretch' },
  ic_counseling: { width: 20, height: 18, resizeMode: 'stretch' },
  ic_credit: { width: 15, height: 14.5, resizeMode: 'stretch' },
  ic_data: { width: 12.5, height: 14.5, resizeMode: 'stretch' },
  ic_fun: { width: 15.5, height: 15.5, resizeMode: 'stretch' },
  ic_level: { width: 20, height: 18, resizeMode: 'stretch' },
  ic_like_blue: { width: 14.5, height: 13, resizeMode: 'stretch' },
  ic_noti_blue: { width: 18, height: 19.5, resizeMode: 'stretch' },
  ic_toggle_off: { width: 7.5, height: 7.5, resizeMode: 'stretch' },
  ic_toggle_on: { width: 10.5, height: 7, resizeMode: 'stretch' },
  icon_arrow_back_white: { width: 7.5, height: 12, resizeMode: 'stretch' },
  ic_main_home_school: { width: 40, height: 41, resizeMode: 'stretch' },
  ic_main_store: { width: 61.5, height: 60.5, resizeMode: 'stretch' },
  ic_attach: { width: 18, height: 16, resizeMode: 'stretch' },
  ic_black_reset: { width: 21.5, height: 22, resizeMode: 'stretch' },
  ic_community: { width: 22.5, height: 22.5, resizeMode: 'stretch' },
  ic_find_on: { width: 23, height: 27.5, resizeMode: 'stretch' },
  ic_find: { width: 22, height: 26.5, resizeMode: 'stretch' },
  ic_Home_on: { width: 25.5, height: 28, resizeMode: 'stretch' },
  ic_Home: { width: 24.5, height: 27, resizeMode: 'stretch' },
  ic_myYelu_on: { width: 24, height: 28, resizeMode: 'stretch' },
  ic_myYelu: { width: 23, height: 27, resizeMode: 'stretch' },
  ic_tube_on: { width: 26, height: 26, resizeMode: 'stretch' },
  ic_tube: { width: 25, height: 25, resizeMode: 'stretch' },
  img_lock: { width: 26.5, height: 29.5, resizeMode: 'stretch' },
  img_yeluPick01: { width: 172, height: 280, resizeMode: 'stretch' },
  img_yeluPick02: { width: 172, height: 180, resizeMode: 'stretch' },
  img_yeluPick03: { width: 172, height: 280, resizeMode: 'stretch' },
  img_yeluPick04: { width: 172, height: 280, resizeMode: 'stretch' },
  sample06: { width: 350, height: 190, resizeMode: 'stretch' },
  ic_menu_01: { width: 23.5, height: 24.5, resizeMode: 'stretch' },
  ic_menu_02: { width: 25.5, height: 24.5, resizeMode: 'stretch' },
  ic_menu_03: { width: 25, height: 24.5, resizeMode: 'stretch' },
  ic_menu_04: { width: 25, height: 24, resizeMode: 'stretch' },
  ic_menu_05: { width: 29, height: 29, resizeMode: 'stretch' },
  ic_menu_06: { width: 23.5, height: 24.5, resizeMode: 'stretch' },
  ic_menu_07: { width: 24.5, height: 24.5, resizeMode: 'stretch' },
  ic_menu_08: { width: 26, height: 24, resizeMode: 'stretch' },
  ic_menu_09: { width: 23, height: 21.5, resizeMode: 'stretch' },
  ic_menu_10: { width: 27, height: 27.5, resizeMode: 'stretch' },
  ic_menu_11: { width: 27, height: 24, resizeMode: 'stretch' },
  ic_menu_12: { width: 24.5, height: 24.5, resizeMode: 'stretch' },
  ic_menu_logout_placeholder: { width: 35, height: 35, resizeMode: 'stretch' },
  ic_yelu_champ: { width: 49.5, height: 37, resizeMode: 'stretch' },
  ic_yelu_gym: { width: 42, height: 46, resizeMode: 'stretch' },
  ic_yelu_home: { width: 42, height: 37, resizeMode: 'stretch' },
  ic_yelu_play: { width: 50, height: 43, resizeMode: 'stretch' },
  ic_yelu_senior: { width: 48, height: 40.5, resizeMode: 'stretch' },
  img_map: { width: 330, height: 280, resizeMode: 'stretch' },
  img_withdrawal: { width: 116, height: 116, resizeMode: 'stretch' },
  mission_01_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_01_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_02_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_02_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_03_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_03_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_04_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_04_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_05_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_05_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_06_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_06_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_07_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_07_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_08_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_08_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_09_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_09_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_10_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_10_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_11_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_11_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_12_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_12_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_13_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_13_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_14_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_14_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_15_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_15_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_16_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_16_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_17_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_17_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_18_off: { width: 114, height: 106.5, resizeMode: 'stretch' },
  mission_18_on: { width: 114, height: 106.5, resizeMode: 'stretch' },
  sample07: { width: 170, height: 280, resizeMode: 'stretch' },
  sample08: { width: 170, height: 280, resizeMode: 'stretch' },
  sample09: { width: 170, height: 179, resizeMode: 'stretch' },
  sample10: { width: 170, height: 179, resizeMode: 'stretch' },
  sample11: { width: 390, height: 240, resizeMode: 'stretch' },
  sample12: { width: 170, height: 179, resizeMode: 'stretch' },
  ic_pin_small: { width: 26, height: 26, resizeMode: 'stretch' },
  ic_player_unlock: { width: 26.5, height: 23.5, resizeMode: 'stretch' },
  ic_back_white: { width: 14.5, height: 14, resizeMode: 'stretch' },
  ic_check_orange_10: { width: 13, height: 8.5, resizeMode: 'stretch' },
  img_character_p: { width: 75, height: 105, resizeMode: 'stretch' },
  img_character: { width: 329.5, height: 264, resizeMode: 'stretch' },
  ic_lock_color: { width: 110, height: 106, resizeMode: 'stretch' },
  ic_lock_empty: { width: 60, height: 57, resizeMode: 'stretch' },
  ic_lock_gray: { width: 110, height: 106, resizeMode: 'stretch' },
  img_character_small_1: { width: 90, height: 100, resizeMode: 'stretch' },
  img_joinfin: { width: 450, height: 317, resizeMode: 'stretch' },
  img_character_premium: { width: 57, height: 76, resizeMode: 'stretch' },
  img_character_small_2: { width: 57, height: 76, resizeMode: 'stretch' },
  logo: { width: 104, height: 31.5, resizeMode: 'stretch' },
  logo_black: { width: 104, height: 31.5, resizeMode: 'stretch' },
  numberGear: { width: 77, height: 78, resizeMode: 'stretch' },
  pingGear: { width: 143, height: 143, resizeMode: 'stretch' },
  yelu_air_cannon: { width: 215, height: 217, resizeMode: 'stretch' },
  yelu_air_hockey: { width: 259, height: 261, resizeMode: 'stretch' },
  yelu_ball: { width: 275, height: 277, resizeMode: 'stretch' },
  yelu_baseball: { width: 315, height: 317, resizeMode: 'stretch' },
  yelu_brush_set: { width: 247, height: 249, resizeMode: 'stretch' },
  yelu_dunk: { width: 213, height: 215, resizeMode: 'stretch' },
  yelu_friends_backpack: { width: 160, height: 162, resizeMode: 'stretch' },
  yelu_mic: { width: 152, height: 189, resizeMode: 'stretch' },
  yelu_muffler: { width: 303, height: 209, resizeMode: 'stretch' },
  yelu_safe: { width: 219, height: 221, resizeMode: 'stretch' },
  yelu_time_keeper: { width: 237, height: 239, resizeMode: 'stretch' },
  yelu_twist_farm: { width: 143, height: 190, resizeMode: 'stretch' },
  vote1bg: { width: 489, height: 1069, resizeMode: 'stretch' },
  vote2bg: { width: 488, height: 964, resizeMode: 'stretch' },
  vote3bg: { width: 402, height: 1232, resizeMode: 'stretch' },
  vote4bg: { width: 780, height: 538, resizeMode: 'stretch' },
  pinkGear: { width: 143, height: 143, resizeMode: 'stretch' },
  topbg2: { width: 1082, height: 700, resizeMode: 'stretch' },
  splash_logo: { width: 1080, height: 1080, resizeMode: 'stretch' },
  ic_blue_check: { width: 11, height: 7.5, resizeMode: 'stretch' },
  ic_home_popup: { width: 48, height: 48, resizeMode: 'stretch' },
  ic_loud_speaker: { width: 19.5, height: 19.5, resizeMode: 'stretch' },
  semesterCertificate4: { width: 153, height: 204, resizeMode: 'stretch' },
  semesterCertificate8: { width: 153, height: 204, resizeMode: 'stretch' },
  splash_logo_2025: { width: 1080, height: 1080, resizeMode: 'stretch' },
  logo2025: { width: 312, height: 95, resizeMode: 'stretch' },
  img_map_new: { width: 1049, height: 889, resizeMode: 'stretch' },
} as const;

/** Each picture is looked up when it is first shown: a screen needs few of them. */
export const Images = {
  get circle() {
    return sharp(require('../../assets/circle.png'));
  },
  get icon_naver() {
    return sharp(require('../../assets/icon_naver.png'));
  },
  get icon_114() {
    return sharp(require('../../assets/icon_114.png'));
  },
  get icon_bangcall() {
    return sharp(require('../../assets/icon_bangcall.png'));
  },
  get icon_villa() {
    return sharp(require('../../assets/icon_villa.png'));
  },
  get icon_naver_md() {
    return sharp(require('../../assets/icon_naver_md.png'));
  },
  get icon_114_md() {
    return sharp(require('../../assets/icon_114_md.png'));
  },
  get icon_bangcall_md_blue() {
    return sharp(require('../../assets/icon_bangcall_md_blue.png'));
  },
  get icon_villa_md_orange() {
    return sharp(require('../../assets/icon_villa_md_orange.png'));
  },
  get icon_kb_md() {
    return sharp(require('../../assets/icon_kb_md.png'));
  },
  get icon_filter() {
    return sharp(require('../../assets/icon_filter.png'));
  },
  get icon_sort() {
    return sharp(require('../../assets/icon_sort.png'));
  },
  get icon_noti() {
    return sharp(require('../../assets/icon_noti.png'));
  },
  get progress_dot() {
    return sharp(require('../../assets/progress_dot.png'));
  },
  get link_naver() {
    return sharp(require('../../assets/link_naver.png'));
  },
  get link_114() {
    return sharp(require('../../assets/link_114.png'));
  },
  get link_calc() {
    return sharp(require('../../assets/link_calc.png'));
  },
  get link_call() {
    return sharp(require('../../assets/link_call.png'));
  },
  get link_iros() {
    return sharp(require('../../assets/link_iros.png'));
  },
  get link_gov() {
    return sharp(require('../../assets/link_gov.png'));
  },
  get logo_grey_scale() {
    return sharp(require('../../assets/logo_grey_scale.png'), 1);
  },
  get page_thumbnail_1() {
    return sharp(require('../../assets/page_thumbnail_1.jpeg'));
  },
  get page_thumbnail_2() {
    return sharp(require('../../assets/page_thumbnail_2.jpeg'));
  },
  get page_thumbnail_3() {
    return sharp(require('../../assets/page_thumbnail_3.jpeg'));
  },
  get program_thum_1_title() {
    return sharp(require('../../assets/program_thum_1_title.png'), 1);
  },
  get program_thum_2_title() {
    return sharp(require('../../assets/program_thum_2_title.png'), 1);
  },
  get program_thum_3_title() {
    return sharp(require('../../assets/program_thum_3_title.png'), 1);
  },
  get program_thum_4_title() {
    return sharp(require('../../assets/program_thum_4_title.png'), 1);
  },
  get programs_1() {
    return sharp(require('../../assets/programs_1.png'));
  },
  get programs_2() {
    return sharp(require('../../assets/programs_2.png'));
  },
  get programs_3() {
    return sharp(require('../../assets/programs_3.png'));
  },
  get programs_4() {
    return sharp(require('../../assets/programs_4.png'));
  },
  get sample_icon_check() {
    return sharp(require('../../assets/sample_icon_check.png'));
  },
  get check_off() {
    return sharp(require('../../assets/check_off.png'));
  },
  get GNB_TIT_X() {
    return sharp(require('../../assets/GNB_TIT_X.png'));
  },
  get ic_Apple_44() {
    return sharp(require('../../assets/ic_Apple_44.png'));
  },
  get ic_Apple() {
    return sharp(require('../../assets/ic_Apple.png'));
  },
  get ic_delete_12() {
    return sharp(require('../../assets/ic_delete_12.png'));
  },
  get Ic_feather_play_circle() {
    return sharp(require('../../assets/Ic_feather_play_circle.png'));
  },
  get ic_instagram() {
    return sharp(require('../../assets/ic_instagram.png'));
  },
  get ic_kakao() {
    return sharp(require('../../assets/ic_kakao.png'));
  },
  get ic_kakaotalk_44() {
    return sharp(require('../../assets/ic_kakaotalk_44.png'));
  },
  get ic_like_off() {
    return sharp(require('../../assets/ic_like_off.png'));
  },
  get ic_like() {
    return sharp(require('../../assets/ic_like.png'));
  },
  get ic_material_keyboard_arrow_down() {
    return sharp(require('../../assets/ic_material_keyboard_arrow_down.png'));
  },
  get ic_minus_10() {
    return sharp(require('../../assets/ic_minus_10.png'));
  },
  get ic_minus_28() {
    return sharp(require('../../assets/ic_minus_28.png'));
  },
  get ic_mypage_basic_24() {
    return sharp(require('../../assets/ic_mypage_basic_24.png'));
  },
  get ic_naver_44() {
    return sharp(require('../../assets/ic_naver_44.png'));
  },
  get ic_play() {
    return sharp(require('../../assets/ic_play.png'));
  },
  get ic_plus_28() {
    return sharp(require('../../assets/ic_plus_28.png'));
  },
  get ic_plus_9() {
    return sharp(require('../../assets/ic_plus_9.png'));
  },
  get ic_Search_23() {
    return sharp(require('../../assets/ic_Search_23.png'));
  },
  get ic_share_20() {
    return sharp(require('../../assets/ic_share_20.png'));
  },
  get ic_ShoppingBag() {
    return sharp(require('../../assets/ic_ShoppingBag.png'));
  },
  get ic_star_16() {
    return sharp(require('../../assets/ic_star_16.png'));
  },
  get ic_top() {
    return sharp(require('../../assets/ic_top.png'));
  },
  get ic_youtube() {
    return sharp(require('../../assets/ic_youtube.png'));
  },
  get icon_arrow_back() {
    return sharp(require('../../assets/icon_arrow_back.png'));
  },
  get img_noList() {
    return sharp(require('../../assets/img_noList.png'));
  },
  get ic_arrow_b_5_a() {
    return sharp(require('../../assets/ic_arrow_b_5_a.png'));
  },
  get ic_arrow_b_5_disable() {
    return sharp(require('../../assets/ic_arrow_b_5_disable.png'));
  },
  get ic_check_10() {
    return sharp(require('../../assets/ic_check_10.png'));
  },
  get ic_check_on_10() {
    return sharp(require('../../assets/ic_check_on_10.png'));
  },
  get ic_gnb_like() {
    return sharp(require('../../assets/ic_gnb_like.png'));
  },
  get ic_gnb_srh() {
    return sharp(require('../../assets/ic_gnb_srh.png'));
  },
  get ic_naver_n() {
    return sharp(require('../../assets/ic_naver_n.png'));
  },
  get sample_banner() {
    return sharp(require('../../assets/sample_banner.png'));
  },
  get ic_alarm() {
    return sharp(require('../../assets/ic_alarm.png'));
  },
  get ic_arrow_b_5() {
    return sharp(require('../../assets/ic_arrow_b_5.png'));
  },
  get ic_player_like() {
    return sharp(require('../../assets/ic_player_like.png'));
  },
  get ic_player_lock() {
    return sharp(require('../../assets/ic_player_lock.png'));
  },
  get ic_player_share_white() {
    return sharp(require('../../assets/ic_player_share_white.png'));
  },
  get ic_player_size_mini() {
    return sharp(require('../../assets/ic_player_size_mini.png'));
  },
  get ic_player_sound_only() {
    return sharp(require('../../assets/ic_player_sound_only.png'));
  },
  get ic_share_18() {
    return sharp(require('../../assets/ic_share_18.png'));
  },
  get ic_shopping_bag_b() {
    return sharp(require('../../assets/ic_shopping_bag_b.png'));
  },
  get ic_star_20() {
    return sharp(require('../../assets/ic_star_20.png'));
  },
  get ic_star_b_20() {
    return sharp(require('../../assets/ic_star_b_20.png'));
  },
  get ic_star_g_20() {
    return sharp(require('../../assets/ic_star_g_20.png'));
  },
  get ic_x_white() {
    return sharp(require('../../assets/ic_x_white.png'));
  },
  get sample01() {
    return sharp(require('../../assets/sample01.png'), 2);
  },
  get ic_area_active() {
    return sharp(require('../../assets/ic_area_active.png'));
  },
  get ic_area() {
    return sharp(require('../../assets/ic_area.png'));
  },
  get ic_call_cs() {
    return sharp(require('../../assets/ic_call_cs.png'));
  },
  get ic_child_care() {
    return sharp(require('../../assets/ic_child_care.png'));
  },
  get ic_class_active() {
    return sharp(require('../../assets/ic_class_active.png'));
  },
  get ic_class() {
    return sharp(require('../../assets/ic_class.png'));
  },
  get ic_community_comment() {
    return sharp(require('../../assets/ic_community_comment.png'));
  },
  get ic_community_like() {
    return sharp(require('../../assets/ic_community_like.png'));
  },
  get ic_community_write() {
    return sharp(require('../../assets/ic_community_write.png'));
  },
  get ic_filter() {
    return sharp(require('../../assets/ic_filter.png'));
  },
  get ic_g_delete_12() {
    return sharp(require('../../assets/ic_g_delete_12.png'));
  },
  get ic_like_list() {
    return sharp(require('../../assets/ic_like_list.png'));
  },
  get ic_location() {
    return sharp(require('../../assets/ic_location.png'));
  },
  get ic_main_adventure() {
    return sharp(require('../../assets/ic_main_adventure.png'));
  },
  get ic_main_community() {
    return sharp(require('../../assets/ic_main_community.png'));
  },
  get ic_main_event() {
    return sharp(require('../../assets/ic_main_event.png'));
  },
  get ic_main_find_yelu() {
    return sharp(require('../../assets/ic_main_find_yelu.png'));
  },
  get ic_main_my_class() {
    return sharp(require('../../assets/ic_main_my_class.png'));
  },
  get ic_main_register_class() {
    return sharp(require('../../assets/ic_main_register_class.png'));
  },
  get ic_main_yelu_mall() {
    return sharp(require('../../assets/ic_main_yelu_mall.png'));
  },
  get ic_main_yelu_mission() {
    return sharp(require('../../assets/ic_main_yelu_mission.png'));
  },
  get ic_main_yelu_pick() {
    return sharp(require('../../assets/ic_main_yelu_pick.png'));
  },
  get ic_main_yelu_tube() {
    return sharp(require('../../assets/ic_main_yelu_tube.png'));
  },
  get ic_mall_on() {
    return sharp(require('../../assets/ic_mall_on.png'));
  },
  get ic_mall() {
    return sharp(require('../../assets/ic_mall.png'));
  },
  get ic_mandatory() {
    return sharp(require('../../assets/ic_mandatory.png'));
  },
  get ic_map_view() {
    return sharp(require('../../assets/ic_map_view.png'));
  },
  get ic_marker_white() {
    return sharp(require('../../assets/ic_marker_white.png'));
  },
  get ic_marker() {
    return sharp(require('../../assets/ic_marker.png'));
  },
  get ic_menu_on() {
    return sharp(require('../../assets/ic_menu_on.png'));
  },
  get ic_menu() {
    return sharp(require('../../assets/ic_menu.png'));
  },
  get ic_permission_call() {
    return sharp(require('../../assets/ic_permission_call.png'));
  },
  get ic_permission_camera() {
    return sharp(require('../../assets/ic_permission_camera.png'));
  },
  get ic_permission_location() {
    return sharp(require('../../assets/ic_permission_location.png'));
  },
  get ic_permission_phone() {
    return sharp(require('../../assets/ic_permission_phone.png'));
  },
  get ic_pin_active() {
    return sharp(require('../../assets/ic_pin_active.png'));
  },
  get ic_pin() {
    return sharp(require('../../assets/ic_pin.png'));
  },
  get ic_play_list() {
    return sharp(require('../../assets/ic_play_list.png'));
  },
  get ic_player_repeat_one() {
    return sharp(require('../../assets/ic_player_repeat_one.png'));
  },
  get ic_player_repeat() {
    return sharp(require('../../assets/ic_player_repeat.png'));
  },
  get ic_refresh() {
    return sharp(require('../../assets/ic_refresh.png'));
  },
  get ic_regist_class() {
    return sharp(require('../../assets/ic_regist_class.png'));
  },
  get ic_setting() {
    return sharp(require('../../assets/ic_setting.png'));
  },
  get ic_spot_active() {
    return sharp(require('../../assets/ic_spot_active.png'));
  },
  get ic_spot() {
    return sharp(require('../../assets/ic_spot.png'));
  },
  get ic_teacher_active() {
    return sharp(require('../../assets/ic_teacher_active.png'));
  },
  get ic_teacher() {
    return sharp(require('../../assets/ic_teacher.png'));
  },
  get ic_top_black() {
    return sharp(require('../../assets/ic_top_black.png'));
  },
  get ic_x_white_big() {
    return sharp(require('../../assets/ic_x_white_big.png'));
  },
  get icon_ionic_ios_camera() {
    return sharp(require('../../assets/icon_ionic_ios_camera.png'));
  },
  get img_mission_character_1() {
    return sharp(require('../../assets/img_mission_character_1.png'));
  },
  get img_mission_character_2() {
    return sharp(require('../../assets/img_mission_character_2.png'));
  },
  get img_mission_character_3() {
    return sharp(require('../../assets/img_mission_character_3.png'));
  },
  get img_mission_character_4() {
    return sharp(require('../../assets/img_mission_character_4.png'));
  },
  get img_no_mission() {
    return sharp(require('../../assets/img_no_mission.png'));
  },
  get sample02() {
    return sharp(require('../../assets/sample02.png'));
  },
  get sample03() {
    return sharp(require('../../assets/sample03.png'));
  },
  get sample04() {
    return sharp(require('../../assets/sample04.png'));
  },
  get ic_black_alarm() {
    return sharp(require('../../assets/ic_black_alarm.png'));
  },
  get ic_blue_teacher() {
    return sharp(require('../../assets/ic_blue_teacher.png'));
  },
  get ic_calendar() {
    return sharp(require('../../assets/ic_calendar.png'));
  },
  get ic_check_green_10() {
    return sharp(require('../../assets/ic_check_green_10.png'));
  },
  get ic_insta_white() {
    return sharp(require('../../assets/ic_insta_white.png'));
  },
  get ic_youtube_white() {
    return sharp(require('../../assets/ic_youtube_white.png'));
  },
  get img_class_character_1() {
    return sharp(require('../../assets/img_class_character_1.png'));
  },
  get img_class_character_2() {
    return sharp(require('../../assets/img_class_character_2.png'));
  },
  get img_class_character_3() {
    return sharp(require('../../assets/img_class_character_3.png'));
  },
  get img_five_characters() {
    return sharp(require('../../assets/img_five_characters.png'), 2);
  },
  get sample05() {
    return sharp(require('../../assets/sample05.png'));
  },
  get ic_adore() {
    return sharp(require('../../assets/ic_adore.png'));
  },
  get ic_class_blue() {
    return sharp(require('../../assets/ic_class_blue.png'));
  },
  get ic_counseling() {
    return sharp(require('../../assets/ic_counseling.png'));
  },
  get ic_credit() {
    return sharp(require('../../assets/ic_credit.png'));
  },
  get ic_data() {
    return sharp(require('../../assets/ic_data.png'));
  },
  get ic_fun() {
    return sharp(require('../../assets/ic_fun.png'));
  },
  get ic_level() {
    return sharp(require('../../assets/ic_level.png'));
  },
  get ic_like_blue() {
    return sharp(require('../../assets/ic_like_blue.png'));
  },
  get ic_noti_blue() {
    return sharp(require('../../assets/ic_noti_blue.png'));
  },
  get ic_toggle_off() {
    return sharp(require('../../assets/ic_toggle_off.png'));
  },
  get ic_toggle_on() {
    return sharp(require('../../assets/ic_toggle_on.png'));
  },
  get icon_arrow_back_white() {
    return sharp(require('../../assets/icon_arrow_back_white.png'));
  },
  get ic_main_home_school() {
    return sharp(require('../../assets/ic_main_home_school.png'));
  },
  get ic_main_store() {
    return sharp(require('../../assets/ic_main_store.png'));
  },
  get ic_attach() {
    return sharp(require('../../assets/ic_attach.png'));
  },
  get ic_black_reset() {
    return sharp(require('../../assets/ic_black_reset.png'));
  },
  get ic_community() {
    return sharp(require('../../assets/ic_community.png'));
  },
  get ic_find_on() {
    return sharp(require('../../assets/ic_find_on.png'));
  },
  get ic_find() {
    return sharp(require('../../assets/ic_find.png'));
  },
  get ic_Home_on() {
    return sharp(require('../../assets/ic_Home_on.png'));
  },
  get ic_Home() {
    return sharp(require('../../assets/ic_Home.png'));
  },
  get ic_myYelu_on() {
    return sharp(require('../../assets/ic_myYelu_on.png'));
  },
  get ic_myYelu() {
    return sharp(require('../../assets/ic_myYelu.png'));
  },
  get ic_tube_on() {
    return sharp(require('../../assets/ic_tube_on.png'));
  },
  get ic_tube() {
    return sharp(require('../../assets/ic_tube.png'));
  },
  get img_lock() {
    return sharp(require('../../assets/img_lock.png'));
  },
  get img_yeluPick01() {
    return sharp(require('../../assets/img_yeluPick01.png'));
  },
  get img_yeluPick02() {
    return sharp(require('../../assets/img_yeluPick02.png'));
  },
  get img_yeluPick03() {
    return sharp(require('../../assets/img_yeluPick03.png'));
  },
  get img_yeluPick04() {
    return sharp(require('../../assets/img_yeluPick04.png'));
  },
  get sample06() {
    return sharp(require('../../assets/sample06.png'));
  },
  get ic_menu_01() {
    return sharp(require('../../assets/ic_menu_01.png'));
  },
  get ic_menu_02() {
    return sharp(require('../../assets/ic_menu_02.png'));
  },
  get ic_menu_03() {
    return sharp(require('../../assets/ic_menu_03.png'));
  },
  get ic_menu_04() {
    return sharp(require('../../assets/ic_menu_04.png'));
  },
  get ic_menu_05() {
    return sharp(require('../../assets/ic_menu_05.png'));
  },
  get ic_menu_06() {
    return sharp(require('../../assets/ic_menu_06.png'));
  },
  get ic_menu_07() {
    return sharp(require('../../assets/ic_menu_07.png'));
  },
  get ic_menu_08() {
    return sharp(require('../../assets/ic_menu_08.png'));
  },
  get ic_menu_09() {
    return sharp(require('../../assets/ic_menu_09.png'));
  },
  get ic_menu_10() {
    return sharp(require('../../assets/ic_menu_10.png'));
  },
  get ic_menu_11() {
    return sharp(require('../../assets/ic_menu_11.png'));
  },
  get ic_menu_12() {
    return sharp(require('../../assets/ic_menu_12.png'));
  },
  get ic_menu_logout_placeholder() {
    return sharp(require('../../assets/ic_menu_logout_placeholder.png'));
  },
  get ic_yelu_champ() {
    return sharp(require('../../assets/ic_yelu_champ.png'));
  },
  get ic_yelu_gym() {
    return sharp(require('../../assets/ic_yelu_gym.png'));
  },
  get ic_yelu_home() {
    return sharp(require('../../assets/ic_yelu_home.png'));
  },
  get ic_yelu_play() {
    return sharp(require('../../assets/ic_yelu_play.png'));
  },
  get ic_yelu_senior() {
    return sharp(require('../../assets/ic_yelu_senior.png'));
  },
  get img_map() {
    return sharp(require('../../assets/img_map.png'));
  },
  get img_withdrawal() {
    return sharp(require('../../assets/img_withdrawal.png'));
  },
  get mission_01_off() {
    return sharp(require('../../assets/mission_01_off.png'));
  },
  get mission_01_on() {
    return sharp(require('../../assets/mission_01_on.png'));
  },
  get mission_02_off() {
    return sharp(require('../../assets/mission_02_off.png'));
  },
  get mission_02_on() {
    return sharp(require('../../assets/mission_02_on.png'));
  },
  get mission_03_off() {
    return sharp(require('../../assets/mission_03_off.png'));
  },
  get mission_03_on() {
    return sharp(require('../../assets/mission_03_on.png'));
  },
  get mission_04_off() {
    return sharp(require('../../assets/mission_04_off.png'));
  },
  get mission_04_on() {
    return sharp(require('../../assets/mission_04_on.png'));
  },
  get mission_05_off() {
    return sharp(require('../../assets/mission_05_off.png'));
  },
  get mission_05_on() {
    return sharp(require('../../assets/mission_05_on.png'));
  },
  get mission_06_off() {
    return sharp(require('../../assets/mission_06_off.png'));
  },
  get mission_06_on() {
    return sharp(require('../../assets/mission_06_on.png'));
  },
  get mission_07_off() {
    return sharp(require('../../assets/mission_07_off.png'));
  },
  get mission_07_on() {
    return sharp(require('../../assets/mission_07_on.png'));
  },
  get mission_08_off() {
    return sharp(require('../../assets/mission_08_off.png'));
  },
  get mission_08_on() {
    return sharp(require('../../assets/mission_08_on.png'));
  },
  get mission_09_off() {
    return sharp(require('../../assets/mission_09_off.png'));
  },
  get mission_09_on() {
    return sharp(require('../../assets/mission_09_on.png'));
  },
  get mission_10_off() {
    return sharp(require('../../assets/mission_10_off.png'));
  },
  get mission_10_on() {
    return sharp(require('../../assets/mission_10_on.png'));
  },
  get mission_11_off() {
    return sharp(require('../../assets/mission_11_off.png'));
  },
  get mission_11_on() {
    return sharp(require('../../assets/mission_11_on.png'));
  },
  get mission_12_off() {
    return sharp(require('../../assets/mission_12_off.png'));
  },
  get mission_12_on() {
    return sharp(require('../../assets/mission_12_on.png'));
  },
  get mission_13_off() {
    return sharp(require('../../assets/mission_13_off.png'));
  },
  get mission_13_on() {
    return sharp(require('../../assets/mission_13_on.png'));
  },
  get mission_14_off() {
    return sharp(require('../../assets/mission_14_off.png'));
  },
  get mission_14_on() {
    return sharp(require('../../assets/mission_14_on.png'));
  },
  get mission_15_off() {
    return sharp(require('../../assets/mission_15_off.png'));
  },
  get mission_15_on() {
    return sharp(require('../../assets/mission_15_on.png'));
  },
  get mission_16_off() {
    return sharp(require('../../assets/mission_16_off.png'));
  },
  get mission_16_on() {
    return sharp(require('../../assets/mission_16_on.png'));
  },
  get mission_17_off() {
    return sharp(require('../../assets/mission_17_off.png'));
  },
  get mission_17_on() {
    return sharp(require('../../assets/mission_17_on.png'));
  },
  get mission_18_off() {
    return sharp(require('../../assets/mission_18_off.png'));
  },
  get mission_18_on() {
    return sharp(require('../../assets/mission_18_on.png'));
  },
  get sample07() {
    return sharp(require('../../assets/sample07.png'));
  },
  get sample08() {
    return sharp(require('../../assets/sample08.png'));
  },
  get sample09() {
    return sharp(require('../../assets/sample09.png'));
  },
  get sample10() {
    return sharp(require('../../assets/sample10.png'));
  },
  get sample11() {
    return sharp(require('../../assets/sample11.png'));
  },
  get sample12() {
    return sharp(require('../../assets/sample12.png'));
  },
  get ic_pin_small() {
    return sharp(require('../../assets/ic_pin_small.png'));
  },
  get ic_player_unlock() {
    return sharp(require('../../assets/ic_player_unlock.png'));
  },
  get ic_back_white() {
    return sharp(require('../../assets/ic_back_white.png'));
  },
  get ic_check_orange_10() {
    return sharp(require('../../assets/ic_check_orange_10.png'));
  },
  get img_character_p() {
    return sharp(require('../../assets/img_character_p.png'));
  },
  get img_character() {
    return sharp(require('../../assets/img_character.png'), 2);
  },
  get ic_lock_color() {
    return sharp(require('../../assets/ic_lock_color.png'));
  },
  get ic_lock_empty() {
    return sharp(require('../../assets/ic_lock_empty.png'));
  },
  get ic_lock_gray() {
    return sharp(require('../../assets/ic_lock_gray.png'));
  },
  get img_character_small_1() {
    return sharp(require('../../assets/img_character_small_1.png'));
  },
  get img_joinfin() {
    return sharp(require('../../assets/img_joinfin.png'), 2);
  },
  get img_character_premium() {
    return sharp(require('../../assets/img_character_premium.png'));
  },
  get img_character_small_2() {
    return sharp(require('../../assets/img_character_small_2.png'));
  },
  get logo() {
    return sharp(require('../../assets/logo.png'));
  },
  get logo_black() {
    return sharp(require('../../assets/logo_black.png'));
  },
  get numberGear() {
    return sharp(require('../../assets/numberGear.png'));
  },
  get pingGear() {
    return sharp(require('../../assets/pingGear.png'));
  },
  get yelu_air_cannon() {
    return sharp(require('../../assets/yelu_air_cannon.png'), 1);
  },
  get yelu_air_hockey() {
    return sharp(require('../../assets/yelu_air_hockey.png'), 1);
  },
  get yelu_ball() {
    return sharp(require('../../assets/yelu_ball.png'), 1);
  },
  get yelu_baseball() {
    return sharp(require('../../assets/yelu_baseball.png'), 1);
  },
  get yelu_brush_set() {
    return sharp(require('../../assets/yelu_brush_set.png'), 1);
  },
  get yelu_dunk() {
    return sharp(require('../../assets/yelu_dunk.png'), 1);
  },
  get yelu_friends_backpack() {
    return sharp(require('../../assets/yelu_friends_backpack.png'), 1);
  },
  get yelu_mic() {
    return sharp(require('../../assets/yelu_mic.png'), 1);
  },
  get yelu_muffler() {
    return sharp(require('../../assets/yelu_muffler.png'), 1);
  },
  get yelu_safe() {
    return sharp(require('../../assets/yelu_safe.png'), 1);
  },
  get yelu_time_keeper() {
    return sharp(require('../../assets/yelu_time_keeper.png'), 1);
  },
  get yelu_twist_farm() {
    return sharp(require('../../assets/yelu_twist_farm.png'), 1);
  },
  get vote1bg() {
    return sharp(require('../../assets/vote1bg.png'), 1);
  },
  get vote2bg() {
    return sharp(require('../../assets/vote2bg.png'), 1);
  },
  get vote3bg() {
    return sharp(require('../../assets/vote3bg.png'), 1);
  },
  get vote4bg() {
    return sharp(require('../../assets/vote4bg.png'), 1);
  },
  get pinkGear() {
    return sharp(require('../../assets/pinkGear.png'));
  },
  get topbg2() {
    return sharp(require('../../assets/topbg2.png'), 1);
  },
  get splash_logo() {
    return sharp(require('../../assets/splash_logo.png'), 1);
  },
  get ic_blue_check() {
    return sharp(require('../../assets/ic_blue_check.png'));
  },
  get ic_home_popup() {
    return sharp(require('../../assets/ic_home_popup.png'));
  },
  get ic_loud_speaker() {
    return sharp(require('../../assets/ic_loud_speaker.png'));
  },
  get semesterCertificate4() {
    return sharp(require('../../assets/semesterCertificate4.png'));
  },
  get semesterCertificate8() {
    return sharp(require('../../assets/semesterCertificate8.png'));
  },
  get splash_logo_2025() {
    return sharp(require('../../assets/splash_logo_2025.png'), 1);
  },
  get logo2025() {
    return sharp(require('../../assets/logo2025.png'), 1);
  },
  get img_map_new() {
    return sharp(require('../../assets/img_map_new.png'), 1);
  },
  size,
};
