import type { UploadFile } from '@/base/uploadFile';

/** Adds a file to a form. A browser sends contents, never an address: a cropped picture has only that. */
export async function appendFile(form: FormData, part: string, { file, name, uri }: UploadFile) {
  form.append(part, file ?? (await (await fetch(uri)).blob()), name);
}
