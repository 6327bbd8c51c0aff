import { emit } from '@/base/eventBus';
import { useNavigation, useParams } from '@/navigation/navigation';
import type { PostcodeResult } from '@/navigation/routes';

import { PostcodeSearch } from './PostcodeSearch';

/** The postcode search; it hands the chosen address to the screen that opened it. */
export default function PostCodeModal() {
  const navigation = useNavigation();
  const { onChosen } = useParams<'PostCodeModal'>();
  const choose = (result: PostcodeResult) => {
    // A second press may arrive while the screen is already closing.
    if (!navigation.isFocused()) return;
    if (onChosen) emit(onChosen, result);
    navigation.goBack();
  };
  return <PostcodeSearch options={{ animation: false }} onSelected={choose} />;
}
