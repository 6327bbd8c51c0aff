import type { UploadFile } from '@/base/uploadFile';

/** Adds a file to a form. The phone reads the file from its address while it sends the form. */
export async function appendFile(form: FormData, part: string, file: UploadFile) {
  form.append(part, file as unknown as Blob);
}
