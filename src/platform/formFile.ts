import type { UploadFile } from '@/base/uploadFile';

/** Adds a file to a form. The phone reads it from its address while the form is sent. */
export async function appendFile(form: FormData, part: string, file: UploadFile) {
  form.append(part, file as unknown as Blob);
}
