import { askQuestion } from '@/components/overlays/questions';
import { isFormBelow } from '@/components/text/written';
import { openByName } from '@/navigation/openByName';
import { tabs } from '@/navigation/table';

/** Opens a route. Tabs close all that lies over them: a parent who has left a form there half filled in is asked first. */
export async function openFromScreen(name: string, params?: object) {
  const isLost = Object.hasOwn(tabs, name) && isFormBelow();
  if (!isLost || (await askQuestion('이동하면 작성 중인 내용이 사라집니다.', { yes: '이동' })))
    openByName(name, params);
}
