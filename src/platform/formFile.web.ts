import type { UploadFile } from '@/base/uploadFile';

/** Adds a file to a form. Browsers need its contents; for a cropped picture they are read from its address. */
export async function appendFile(form: FormData, part: string, { file, name, uri }: UploadFile) {
  form.append(part, file ?? (await (await fetch(uri)).blob()), name);
}
