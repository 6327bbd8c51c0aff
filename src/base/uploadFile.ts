/** A picked picture or document, ready to be sent. In a browser `file` holds its contents. */
export type UploadFile = {
  name: string;
  type: string;
  uri: string;
  height?: number;
  width?: number;
  size?: number;
  file?: Blob;
};
