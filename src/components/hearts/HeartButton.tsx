import { ControlName } from '@/components/controls/controlNames';
import { HeaderButton } from '@/components/header/HeaderButton';
import { Images } from '@/components/look/images';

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
