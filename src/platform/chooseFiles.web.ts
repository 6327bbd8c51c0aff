type Choice = { accept?: string; multiple?: boolean; capture?: 'environment' };

/** Opens the browser's file chooser; no files when it is closed without a choice. */
export const chooseFiles = ({ accept = '', multiple = false, capture }: Choice) =>
  new Promise<File[]>((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept, multiple, hidden: true });
    if (capture) input.setAttribute('capture', capture);
    const end = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.addEventListener('change', end);
    input.addEventListener('cancel', end);
    // Some browsers forget a chooser that isn't part of the page.
    document.body.append(input);
    input.click();
  });

/** The address of contents while the page is open, with a name as its last part. */
export const addressOf = (contents: Blob, name: string) =>
  `${URL.createObjectURL(contents)}#/${encodeURIComponent(name)}`;
