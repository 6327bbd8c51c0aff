import { use, useEffect, useState } from 'react';

import { ScrollView } from '@/components/scrolling/ScrollView';
import { copyText } from '@/platform/clipboard';
import { getAllKeys, getItems, removeItems } from '@/platform/storedKeys';

import { Button } from './Button';
import { ClearIconView } from './ClearIconView';
import { DevTreeView } from './DevTreeView';
import { useFontSize } from './FontSizeButtons';
import { newId } from './newId';
import { ResizeableView } from './ResizeableView';
import { ToolContext } from './ToolContext';

function parse(text: string | null): unknown {
  if (!text) return text;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

async function loadAllStoredValues() {
  const pairs = await getItems(await getAllKeys());
  return Object.fromEntries(pairs.map(([key, text]) => [key, parse(text)]));
}

/** Shows everything in the device's storage, as it was when this view was mounted. */
function StoredValuesToolView({ fontSize }: { fontSize: number }) {
  const [values, setValues] = useState<Record<string, unknown>>();
  useEffect(() => {
    void loadAllStoredValues().then(setValues, () => undefined);
  }, []);
  return (
    values && (
      <ScrollView>
        <ScrollView horizontal>
          <DevTreeView
            key={fontSize}
            data={values}
            fontSize={fontSize}
            expanded
            onCopy={(text) => void copyText(text)}
          />
        </ScrollView>
      </ScrollView>
    )
  );
}

export function StoredValuesTool() {
  const {
    storedValues: [shown, setShown],
  } = use(ToolContext);
  const { fontSize, fontSizeButtons } = useFontSize('StoredValues_fontsize', 14);
  const [reloadKey, setReloadKey] = useState(newId);
  if (!shown) return null;

  const reload = () => setReloadKey(newId());
  const removeAll = async () => {
    await removeItems(await getAllKeys());
    reload();
  };
  return (
    <ResizeableView
      title="Stored values"
      onClose={() => setShown(false)}
      renderHeaderExtra={() => (
        <>
          {fontSizeButtons}
          <Button onPress={reload}>R</Button>
          <Button aria-label="모두 삭제" onPress={() => void removeAll().catch(() => undefined)}>
            <ClearIconView />
          </Button>
        </>
      )}
    >
      <StoredValuesToolView key={reloadKey} fontSize={fontSize} />
    </ResizeableView>
  );
}
