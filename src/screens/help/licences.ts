type Licences = {
  /** Several packages share a text. */
  texts: string[];
  records: { title: string; link: string; text: number }[];
};

/** Filled in when the application is bundled, with what the bundle consists of: see metro.config.js. */
const { texts = [], records = [] } = JSON.parse('{}') as Partial<Licences>;

/** The packages that the application is built with, by name. */
export const licences = records.map(({ title, link, text }, index) => ({
  index,
  title,
  link,
  data: [{ content: texts[text] ?? '' }],
}));
