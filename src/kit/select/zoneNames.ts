/** Names that browsers understand but don't list: they go on listing what these replaced. */
const RENAMED = `
  Africa/Asmara America/Argentina/Buenos_Aires America/Atikokan America/Indiana/Indianapolis
  America/Kentucky/Louisville America/Nuuk Asia/Ho_Chi_Minh Asia/Kathmandu Asia/Kolkata
  Asia/Yangon Atlantic/Faroe Europe/Kyiv Pacific/Chuuk Pacific/Kanton Pacific/Pohnpei
`;

/** What the zones of today were called before: many people know no other name. */
const OLDER = `
  Africa/Timbuktu America/Argentina/Catamarca America/Argentina/ComodRivadavia
  America/Argentina/Cordoba America/Argentina/Jujuy America/Argentina/Mendoza America/Atka
  America/Ensenada America/Fort_Wayne America/Knox_IN America/Montreal America/Nipigon
  America/Pangnirtung America/Porto_Acre America/Rainy_River America/Rosario America/Santa_Isabel
  America/Shiprock America/Thunder_Bay America/Virgin America/Yellowknife Antarctica/South_Pole
  Asia/Ashkhabad Asia/Choibalsan Asia/Chongqing Asia/Chungking Asia/Dacca Asia/Harbin
  Asia/Istanbul Asia/Kashgar Asia/Macao Asia/Tel_Aviv Asia/Thimbu Asia/Ujung_Pandang
  Asia/Ulan_Bator Atlantic/Jan_Mayen Australia/ACT Australia/Canberra Australia/Currie
  Australia/LHI Australia/NSW Australia/North Australia/Queensland Australia/South
  Australia/Tasmania Australia/Victoria Australia/West Australia/Yancowinna Brazil/Acre
  Brazil/DeNoronha Brazil/East Brazil/West CET CST6CDT Canada/Atlantic Canada/Central
  Canada/Eastern Canada/Mountain Canada/Newfoundland Canada/Pacific Canada/Saskatchewan
  Canada/Yukon Chile/Continental Chile/EasterIsland Cuba EET EST EST5EDT Egypt Eire Etc/Greenwich
  Etc/Universal Etc/Zulu Europe/Belfast Europe/Nicosia Europe/Tiraspol Europe/Uzhgorod
  Europe/Zaporozhye GB GB-Eire Greenwich HST Hongkong Iceland Iran Israel Jamaica Japan Kwajalein
  Libya MET MST MST7MDT Mexico/BajaNorte Mexico/BajaSur Mexico/General NZ NZ-CHAT Navajo PRC
  PST8PDT Pacific/Johnston Pacific/Samoa Pacific/Yap Poland Portugal ROC ROK Singapore Turkey
  US/Alaska US/Aleutian US/Arizona US/Central US/East-Indiana US/Eastern US/Hawaii
  US/Indiana-Starke US/Michigan US/Mountain US/Pacific US/Samoa Universal W-SU WET Zulu
`;

/**
 * The lists begin and end with a line break, so without trim the split would yield an empty string
 * at both ends, and that would be offered as a zone.
 */
const inWords = (text: string): string[] => text.trim().split(/\s+/);

/** Every zone that people live in, by each of its names. */
export function zoneNames(): string[] {
  // The engine's own list, which differs between engines and versions: one may have Europe/Kiev
  // where another has Europe/Kyiv.
  const listed = Intl.supportedValuesOf('timeZone');
  // The set drops a name that the engine lists as well, so each appears once.
  const names = new Set([...listed, ...inWords(RENAMED), ...inWords(OLDER)]);
  // Drops each name that contains one of these abbreviations in capitals, such as Etc/GMT+5, while
  // Greenwich and Zulu stay. The sort goes by character code, not by language, so capitals come
  // before small letters: US/Samoa stands before Universal. It works in place, but on the fresh
  // array and not on the engine's list.
  return [...names].filter((name) => !/UTC|GMT|UCT/.test(name)).sort();
}
