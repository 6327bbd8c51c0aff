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

/** First the screens that are one tap away from the home tab, then the others, the sooner reachable ones first. */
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

/** Functions that load the code of the screens, in this order. */
export const screensToPrefetch = [...new Set(inOrder)].map(({ fetch }) => fetch);
