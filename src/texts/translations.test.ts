import { readdirSync } from 'node:fs';
import { join } from 'node:path';

type Texts = Record<string, string>;

const files = readdirSync(__dirname, { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .flatMap(({ name }) =>
    readdirSync(join(__dirname, name)).map((file) => ({
      catalogue: name,
      language: file.replace('.ts', ''),
    })),
  );

const textsOf = (catalogue: string, language: string): Texts =>
  require(`./${catalogue}/${language}`)[language];

const marks = (text?: string) => text?.match(/{{\w+}}|<\/?\d>/g)?.sort() ?? [];

test.each(files)('$catalogue in $language says as much as in English', ({ catalogue, language }) => {
  const english = textsOf(catalogue, 'en');
  const faulty = Object.entries(textsOf(catalogue, language)).filter(
    ([key, text]) => !text.trim() || String(marks(text)) !== String(marks(english[key])),
  );
  expect(faulty).toEqual([]);
});
