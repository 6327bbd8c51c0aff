import { accounts } from './screens/accounts';
import { booking } from './screens/booking';
import { children } from './screens/children';
import { checkout } from './screens/checkout';
import { community } from './screens/community';
import { fees } from './screens/fees';
import { finder } from './screens/finder';
import { help } from './screens/help';
import { home } from './screens/home';
import { mall } from './screens/mall';
import { mypage } from './screens/mypage';
import { review } from './screens/review';
import { tube } from './screens/tube';
import { viewers } from './screens/viewers';

/** First what one tap on the home tab opens, then the rest, by how soon it can be reached. */
const inOrder = [
  tube.TubeYelu,
  finder.Location,
  mypage.MyYelu,
  mall.Shop,
  community.Community,
  home.Event,
  ...[
    mall,
    tube,
    finder,
    mypage,
    home,
    community,
    booking,
    children,
    checkout,
    review,
    help,
    accounts,
    fees,
    viewers,
  ].flatMap((area) => Object.values(area)),
];

/** How to fetch what the next screens need. */
export const screensToPrefetch = [...new Set(inOrder)].map(({ fetch }) => fetch);
