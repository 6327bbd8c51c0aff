/** Metres to the east and to the north of the town's middle. */
export type Point = [x: number, y: number];
export type Street = { name: string; width: number; code: string; line: Point[] };
export type Park = { name: string; at: Point; size: Point };

/**
 * An invented town around the places of the seed. Its opposite edges fit together, so the map can repeat it like a
 * tile.
 */
export const middle = { la: 37.491, lo: 126.9255 };
export const metresPerDegree = { la: 111_000, lo: 88_100 };
export const townSize = 4800;

const west = '1162010200';
const east = '1162010100';

// prettier-ignore
export const streets: Street[] = [
  { name: '신림로', width: 20, code: west, line: [[0, -160], [0, 0], [-40, 620], [60, 1500], [20, 2400]] },
  { name: '솔숲로', width: 20, code: west, line: [[20, -2400], [90, -1640], [-30, -760], [0, -160]] },
  { name: '햇살대로', width: 26, code: east, line: [[-2400, -800], [-1500, -700], [-700, -790], [200, -740], [1100, -820], [2400, -800]] },
  { name: '은하대로', width: 26, code: east, line: [[-2400, 620], [-1400, 560], [-500, 660], [400, 600], [1300, 680], [2400, 620]] },
  { name: '별빛로', width: 18, code: west, line: [[-2400, -80], [-1600, -200], [-800, -110], [0, -160], [900, -220], [1700, -120], [2400, -80]] },
  { name: '구름로', width: 18, code: east, line: [[-2400, 1500], [-1300, 1420], [-300, 1540], [800, 1450], [2400, 1500]] },
  { name: '노을로', width: 18, code: west, line: [[-2400, -1600], [-1200, -1540], [0, -1650], [1200, -1560], [2400, -1600]] },
  { name: '호수로', width: 18, code: west, line: [[-900, -2400], [-820, -1500], [-960, -700], [-820, 100], [-930, 900], [-900, 2400]] },
  { name: '나래로', width: 18, code: west, line: [[-1750, -2400], [-1820, -1200], [-1690, 0], [-1800, 1200], [-1750, 2400]] },
  { name: '달빛로', width: 18, code: east, line: [[850, -2400], [930, -1500], [800, -600], [900, 300], [820, 1200], [850, 2400]] },
  { name: '무지개로', width: 18, code: east, line: [[1700, -2400], [1620, -1300], [1760, -200], [1650, 900], [1700, 2400]] },
  { name: '꽃잎길', width: 11, code: west, line: [[-900, -420], [-500, -370], [-20, -450]] },
  { name: '도토리길', width: 11, code: west, line: [[-850, 330], [-420, 260], [-20, 320]] },
  { name: '새싹길', width: 11, code: east, line: [[-20, 240], [460, 310], [890, 210]] },
  { name: '나비길', width: 11, code: east, line: [[-20, -480], [420, -430], [800, -510]] },
];

/** No street leads into a park, so addresses there have no street name. */
export const parks: Park[] = [
  { name: '도토리공원', at: [-470, -585], size: [150, 90] },
  { name: '새싹놀이숲', at: [440, 455], size: [160, 80] },
  { name: '별숲공원', at: [-1280, 190], size: [270, 230] },
  { name: '햇살공원', at: [1280, -480], size: [270, 170] },
  { name: '솔숲', at: [450, -1190], size: [250, 230] },
  { name: '구름공원', at: [-460, 1080], size: [260, 240] },
  { name: '무지개숲', at: [1250, 1070], size: [250, 230] },
  { name: '노을공원', at: [-1320, -1130], size: [280, 250] },
];

export const river = {
  width: 80,
  line: [
    [-2400, 2000],
    [-1200, 2080],
    [0, 1960],
    [1200, 2060],
    [2400, 2000],
  ] as Point[],
};

export const stations: { name: string; at: Point }[] = [
  { name: '별빛역', at: [0, -160] },
  { name: '은하역', at: [-870, 610] },
  { name: '햇살역', at: [840, -790] },
];

/** Single addresses in other parts of the country. */
export const elsewhere = [
  { address: '서울 도봉구 방학로 1', zip: '01365', code: '1132010600', la: 37.6658, lo: 127.0436 },
  { address: '경기 고양시 덕양구 화신로 260', zip: '10500', code: '4128010100', la: 37.6377, lo: 126.832 },
  { address: '경기 고양시 덕양구 고양시청로 10', zip: '10460', code: '4128010100', la: 37.6584, lo: 126.8319 },
  { address: '세종 한누리대로 2130', zip: '30151', code: '3611010100', la: 36.48, lo: 127.289 },
  { address: '제주 제주시 첨단로 242', zip: '63309', code: '5011013600', la: 33.4507, lo: 126.5707 },
];

/** An address so new that the postcode search finds it, but the local search doesn't. */
export const unknownPlace = { address: '서울 관악구 새내로 1', zip: '08799' };
