import Spinner from './Spinner';

/** Covers the application until the work has ended, well or not. */
export async function whileBusy<Result>(work: Promise<Result>) {
  Spinner.show();
  try {
    return await work;
  } finally {
    Spinner.hide();
  }
}
