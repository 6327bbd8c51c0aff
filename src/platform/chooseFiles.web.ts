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
    // Some browsers lose the choice when the input isn't part of the page.
    document.body.append(input);
    input.click();
  });

/** Makes an address for file contents that ends in a file name. It is valid while the page is open. */
export const blobAddress = (contents: Blob, name: string) =>
  `${URL.createObjectURL(contents)}#/${encodeURIComponent(name)}`;
