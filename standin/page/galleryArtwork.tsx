/*
 * Lays out the pictures in groups, with a light and a dark ground for the illustrations and for
 * the drawings of the cloud and the artwork. Those drawings come as functions that return SVG
 * text; the text is turned into a data address and scaled to fit. The moving pictures appear on
 * the light ground alone, the door in each of three states and once without a state.
 */
import { StyleSheet, View } from 'react-native';
import { subjects } from '../../artwork/files';
import { Illustration } from '../../src/core/ui/Illustration';
import { Image } from '../../src/core/ui/Image';
import { dark, light, ThemeContext } from '../../src/core/ui/theme';
import { DoorPicture } from '../../src/features/panel/cells/door/DoorPicture';
import { GuidePicture } from '../../src/features/panel/cells/guide/GuidePicture';
import { guidePictures } from '../../src/features/panel/cells/guide/guidePictures';
import { samples } from '../cloud/pictures';
import { Case, Page } from './galleryPage';

/** A page-wide picture has to leave room for the frame around it. */
const widest = 334;

/** Every picture in the size at which the app shows it, on a light page and on a dark one. */
export function Artwork() {
  // The illustrations get the theme through the context as well as the ground, whereas the
  // drawings further down get only another background. A new entry in subjects brings its own
  // section without a change here.
  return (
    <Page title="Pictures">
      <Case title="What the app carries itself">
        {[light, dark].map((theme) => (
          <ThemeContext key={String(theme.dark)} value={theme}>
            <View style={[styles.ground, { backgroundColor: theme.surface }]}>
              <Illustration name="empty" />
              <Illustration name="offline" />
            </View>
          </ThemeContext>
        ))}
      </Case>
      <Case title="What moves">
        <View style={[styles.ground, { backgroundColor: light.surface }]}>
          <DoorPicture state="closed" size={100} />
          <DoorPicture state="moving" size={100} />
          <DoorPicture state="open" size={100} />
          <DoorPicture size={100} />
          {guidePictures.map((parts, page) => (
            <GuidePicture key={parts[0].drawing} page={page} width={widest} />
          ))}
        </View>
      </Case>
      {Object.entries({ 'What the cloud sends': samples, ...subjects }).map(([subject, pictures]) => {
        // Several names may lead to the same drawing. The set drops equal texts, which also keeps
        // the keys below unique.
        const drawings = [...new Set(Object.values(pictures).map((draw) => draw()))];
        return (
          <Case key={subject} title={subject}>
            {[light, dark].map((theme) => (
              <View key={String(theme.dark)} style={[styles.ground, { backgroundColor: theme.surface }]}>
                {drawings.map((drawing) => (
                  <Drawing key={drawing} xml={drawing} />
                ))}
              </View>
            ))}
          </Case>
        );
      })}
    </Page>
  );
}

function Drawing({ xml }: { xml: string }) {
  // Needs width and height side by side, in this order and as plain numbers without a unit; a
  // drawing without them throws here. slice(1) drops the full match and leaves the two numbers.
  const [width, height] = xml
    .match(/width="([\d.]+)" height="([\d.]+)"/)!
    .slice(1)
    .map(Number);
  // Shrinks but never enlarges. A drawing of 668 by 400 is shown 334 wide, and its height becomes
  // 400 * 334 / 668 = 200; one of 60 by 60 stays as it is.
  const shown = Math.min(width, widest);
  return (
    <Image
      uri={`data:image/svg+xml,${encodeURIComponent(xml)}`}
      fit="contain"
      style={{ width: shown, height: (height * shown) / width }}
    />
  );
}

const styles = StyleSheet.create({
  ground: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
  },
});
