// How to answer a call: add its name to the table in `routes/<area>.ts` (a new file joins `routes/index.ts`) and return
// the envelope's `body`, worked out from these tables. `calls.ts` says who may ask and which function of the client
// asks, so that the answer is checked against the type that the client reads. `refuse(code, message)` ends a call with
// an error body: check everything first, change last. What follows from other records is never stored but worked out
// by the functions in `computed/`; new records take their key from `nextNo()`, uploads go through `keepFiles()`.

import { nth } from './helpers';
import type { ProposalRow, ReportRow } from './community';
import type { CertificationRow, DeviceRow, SessionRow } from './members';
import type { OrderSheetRow } from './mall';
import { seedClasses } from './seed/classes';
import * as community from './seed/community';
import * as enrolments from './seed/enrolments';
import * as home from './seed/home';
import * as mall from './seed/mall';
import * as members from './seed/members';
import { startFiles } from './seed/pictures';
import * as places from './seed/places';

function seed() {
  const files = startFiles();
  const { classes, schedules } = seedClasses();
  const booked = enrolments.enrolments();

  const classOrders = [...new Set(booked.flatMap(({ orderId }) => orderId ?? []))].sort().map((orderId) => {
    const own = booked.filter((enrolment) => enrolment.orderId === orderId);
    const sold = own.map(({ classNo }) => classes.find((one) => one.classNo === classNo)!);
    const days = Math.round((new Date(nth(own, 0).registDt).getTime() - Date.now()) / 86_400_000);
    const sum = (member: 'slePc' | 'dscntPc') => sold.reduce((total, one) => total + one[member], 0);
    return { orderId, days, slePc: sum('slePc'), dscntPc: sum('dscntPc') };
  });
  const { orders, payments } = mall.seedOrders(classOrders);

  return {
    members: members.members(),
    socialAccounts: members.socialAccounts(),
    sessions: [] as SessionRow[],
    devices: [] as DeviceRow[],
    certifications: [] as CertificationRow[],
    terms: members.termsRows(),
    consents: members.consents(),
    addresses: members.addresses(),
    blocks: members.blocks(),
    referrals: members.referrals(),
    notifications: members.notifications(),

    areas: places.areas(),
    places: places.places(),
    teachers: places.teachers(),
    curricula: places.curricula(),
    homeOffers: places.homeOffers(),
    classes,
    schedules,

    children: enrolments.children(),
    enrolments: booked,
    fees: enrolments.fees(),
    transfers: enrolments.transfers(),
    souvenirs: enrolments.souvenirs(),
    classReviews: enrolments.classReviews(),

    partners: mall.partners(),
    shopCategories: mall.shopCategories(),
    products: mall.products(),
    cart: mall.cart(),
    orderSheets: [] as OrderSheetRow[],
    orders,
    payments,
    coupons: mall.coupons(),
    productReviews: mall.productReviews(),
    picks: home.picks(),

    articles: community.articles(),
    likes: community.likes(),
    reports: [] as ReportRow[],
    inquiries: community.inquiries(),
    faqs: community.faqs(),
    proposals: [] as ProposalRow[],

    videos: home.videos(),
    videoCategories: home.videoCategories(),
    videoPicks: home.videoPicks(),
    missions: home.missions(),
    missionResults: home.missionResults(),
    events: home.events(),
    votes: home.votes(),
    notices: home.notices(),
    banners: home.banners(),
    pickCards: home.pickCards(),
    codes: home.codes(),
    startUp: home.startUp(),

    files,
    /** The contents of uploaded files, by file name. */
    uploads: new Map<string, Uint8Array>(),
    /** The last key given out. */
    lastNo: 90_000,
  };
}

type Tables = ReturnType<typeof seed>;

/** The whole database: plain lists, read and changed in place. */
export const db: Tables = seed();

/** Puts everything back to the seed. */
export const reset = () => {
  Object.assign(db, seed());
};

/** The key of a new record, whatever its table. */
export const nextNo = () => (db.lastNo += 1);

/** What a record of each table is found by. */
export const keys = {
  members: ['mberNo'],
  socialAccounts: ['provider', 'token'],
  sessions: ['accessToken'],
  devices: ['deviceId'],
  certifications: ['authKey'],
  terms: ['agreeManageNo'],
  consents: ['mberNo', 'agreeManageNo', 'chldrnNo'],
  addresses: ['adresNo'],
  blocks: ['mberNo', 'trgetMberNo'],
  referrals: ['mberNo', 'recomendMberNo'],
  notifications: ['sendNo'],
  areas: ['areaCode'],
  places: ['bcncNo'],
  teachers: ['instrctrNo'],
  curricula: ['instrctrNo', 'classYear', 'classSemstr', 'week'],
  homeOffers: ['areaCode', 'instrctrNo'],
  classes: ['classNo'],
  schedules: ['schdulNo'],
  children: ['chldrnNo'],
  enrolments: ['resveId'],
  fees: ['orderId'],
  transfers: ['chldrnNo', 'bfchgClassNo', 'bfchgSchdulNo'],
  souvenirs: ['chldrnNo', 'classSvenrCd'],
  classReviews: ['reviewNo'],
  partners: ['prtnrId'],
  shopCategories: ['codeId'],
  products: ['prductId'],
  cart: ['basketNo'],
  orderSheets: ['tmprNo'],
  orders: ['orderId'],
  payments: ['payId'],
  coupons: ['couponId'],
  productReviews: ['reviewNo'],
  picks: ['mberNo', 'pickTy', 'pickId'],
  articles: ['bbsNo'],
  likes: ['mberNo', 'board', 'bbsNo'],
  inquiries: ['qnaNo'],
  faqs: ['faqNo'],
  videos: ['tubeNo'],
  videoCategories: ['codeId'],
  videoPicks: ['mberNo', 'tubeNo'],
  missions: ['misnId'],
  missionResults: ['mberNo', 'misnId'],
  events: ['eventNo'],
  votes: ['mberNo', 'eventNo'],
  notices: ['noticeNo'],
  banners: ['bannerNo'],
  pickCards: ['pickNo'],
  codes: ['upperCodeId', 'codeId'],
  startUp: ['startUpNo'],
  files: ['fileNo'],
} satisfies { [Table in keyof Tables]?: string[] };
