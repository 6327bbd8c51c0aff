import type { Images } from '@/components/look/images';

type PictureName = keyof typeof Images.size;

export type VoteOption = {
  title: string;
  /** What a child does with the teaching aid. */
  text: string;
  image: PictureName;
  imageStyle: { width: number; height: number };
};

export type VoteCategory = {
  label: string;
  subtitle: readonly [plain: string, bold: string];
  background: PictureName;
  cardThemeColor: string;
  selectBorderColor: string;
  cards: readonly VoteOption[];
};

/** The pictures have different proportions: each one is fitted into this size. */
const imageStyle = { width: 120, height: 113 };
const card = (title: string, text: string, image: PictureName): VoteOption => ({ title, text, image, imageStyle });

const category = (
  label: string,
  subtitle: VoteCategory['subtitle'],
  background: PictureName,
  colour: string,
  cards: VoteCategory['cards'],
): VoteCategory => ({ label, subtitle, background, cardThemeColor: colour, selectBorderColor: colour, cards });

/** The choices of the vote. The cards are numbered in this order across all categories; a vote sends the number. */
export const VoteCategories = [
  category('체육활동', ['활발한 움직임을 통해', '대/소근육 발달을 촉진하는 교구'], 'vote1bg', '#f08a24', [
    card('에어하키', '동그란 퍽을 밀고 막으며\n순발력을 길러요', 'yelu_air_hockey'),
    card('티볼 야구', '공을 보고 힘껏 휘두르며\n집중력을 길러요', 'yelu_baseball'),
    card('점프 덩크', '높이 뛰어 골을 넣으며\n다리 힘을 길러요', 'yelu_dunk'),
    card('공기 대포', '바람을 쏘아 컵을 넘기며\n팔 힘을 길러요', 'yelu_air_cannon'),
  ]),
  category('오감자극', ['오감을 효과적으로 자극하여', '인지 정서 발달에 도움을 주는 교구'], 'vote2bg', '#e0568a', [
    card('알록달록 공', '굴리고 만지며\n색과 촉감을 느껴요', 'yelu_ball'),
    card('메아리 마이크', '내 목소리를 들으며\n마음껏 노래해요', 'yelu_mic'),
    card('빙글빙글 농장', '돌리고 뽑으며\n채소를 만나요', 'yelu_twist_farm'),
  ]),
  category('생활습관', ['놀이를 통해', '올바른 생활습관을 길러주는 교구'], 'vote3bg', '#2f9e5b', [
    card('치카치카 세트', '인형 이를 닦아 주며\n양치와 친해져요', 'yelu_brush_set'),
    card('프렌즈 가방', '내 물건을 스스로\n챙기고 정리해요', 'yelu_friends_backpack'),
    card('꼬마 금고', '동전을 모으며\n아끼는 마음을 배워요', 'yelu_safe'),
    card('시간 지킴이', '바늘을 돌리며\n하루의 약속을 지켜요', 'yelu_time_keeper'),
    card('포근 목도리', '스스로 두르고 풀며\n추위를 이겨요', 'yelu_muffler'),
  ]),
] as const;

/** The number of a card, which is what a vote sends. `category` and `place` count from 1. */
export const gearNumber = (category: number, place: number) =>
  VoteCategories.slice(0, category - 1).reduce((sum, { cards }) => sum + cards.length, place);
