import { dirname } from 'node:path/posix';
import { evaluatedFiles, recordModules } from './evaluated.ts';
import { expect, test } from './journey.ts';
import { button, installationOf, reachTabs, signIn } from './steps.ts';

const isFeatureView = (file: string) => /^(src\/(?!app\/|core\/|platform\/|ui\/)|quillary|kelvardi).*\.tsx$/.test(file);

const viewFolders = (files: string[]) => [...new Set(files.filter(isFeatureView).map(dirname))].sort();

/** Libraries that only single functionalities need. */
const isLargeLibrary = (file: string) =>
  /node_modules\/(\(|@native-html|@smithy|@openspacelabs|react-native-calendars|lodash|d3-|otpauth|uqr|validator)/.test(
    file,
  );

/** The folders that every member's start may load: the login, the services and profile tabs, and the queue's strip. */
const everybodys = /^src\/(session\/(welcome|terms|biometrics)|notifications|dashboard|profile|telecare\/queue)$/;

/**
 * A member of each operator, and the folders of what their other tabs draw: the feed and the inbox, or the bills, the
 * programme and a page of the operator's.
 */
const members: [login: string, mounted: RegExp][] = [
  ['marina', /^src\/(home|notifications\/inbox|appointments\/(card|shortcuts|views)|billing\/bills$)/],
  ['selma', /^src\/(billing\/bills|primarycare|requests\/(custom|lists)|content\/post|appointments\/detail)/],
];

for (const [login, mounted] of members) {
  test(`the start evaluates only the screens that ${login} sees`, async ({ context, open }) => {
    await recordModules(context);
    const page = await open(installationOf(login));
    await expect(button(page, /^(Entrar|Já sou Brisalva)$/)).toBeVisible();
    const asVisitor = await evaluatedFiles(page);
    expect(viewFolders(asVisitor)).toEqual(['src/session/welcome']);
    expect(asVisitor.filter(isLargeLibrary)).toEqual([]);

    await signIn(page, login);
    await page.reload();
    await reachTabs(page);
    await page.waitForLoadState('networkidle');
    const asMember = await evaluatedFiles(page);
    expect(viewFolders(asMember).filter((folder) => !everybodys.test(folder) && !mounted.test(folder))).toEqual([]);
    expect(asMember.filter(isLargeLibrary)).toEqual([]);
  });
}
