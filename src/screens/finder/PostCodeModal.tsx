import { emit } from '@/base/eventBus';
import { useNavigation } from '@/navigation/navigation';

import { PostCodeModalConfirmEvent } from './events';
import { PostcodeSearch, type PostcodeResult } from './PostcodeSearch';

export { PostCodeModalConfirmEvent } from './events';

/** Finds an address for the screen that opened it. */
export default function PostCodeModal() {
  const navigation = useNavigation();
  const choose = (result: PostcodeResult) => {
    // A second press may arrive while the screen is already closing.
    if (!navigation.isFocused()) return;
    emit(PostCodeModalConfirmEvent, result);
    navigation.goBack();
  };
  return <PostcodeSearch options={{ animation: false }} onSelected={choose} />;
}
