import { ControlName } from '@/components/controlNames';
import { Images } from '@/components/images';

import { HeaderButton } from './HeaderButton';

/** The heart in the header of a page. */
export const HeartButton = ({ picked, onPress }: { picked: boolean; onPress: () => void }) => (
  <HeaderButton
    name={ControlName.heart}
    image={picked ? 'ic_like' : 'ic_gnb_like'}
    selected={picked}
    imageStyle={Images.size.ic_gnb_like}
    onPress={onPress}
  />
);
