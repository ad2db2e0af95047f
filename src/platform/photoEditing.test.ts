import { File, Paths } from 'expo-file-system';
import { ImageManipulator } from 'expo-image-manipulator';
import { compressPhoto, rotatePhoto } from './photoEditing';

jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: { manipulate: jest.fn() },
}));

const PHOTO = [255, 216, 1, 2, 3, 4, 255, 217];

/** As the phone does, this writes as much as the disk takes, and resolves. */
function fillDisk(room: number) {
  const saveAsync = async () => {
    const file = new File(Paths.cache, 'edited.jpg');
    file.write(Uint8Array.from(PHOTO.slice(0, room)));
    return { uri: file.uri, width: 3, height: 4 };
  };
  const context = { rotate: () => context, renderAsync: async () => ({ saveAsync }) };
  Object.assign(ImageManipulator, { manipulate: () => context });
}

test.each([
  ['compressed', (uri: string) => compressPhoto({ uri, width: 3, height: 4 }, 50)],
  ['rotated', (uri: string) => rotatePhoto({ uri, width: 3, height: 4 })],
])('a photo is %s whole or not at all', async (_, edit) => {
  fillDisk(PHOTO.length);
  await expect(edit('file:///taken.jpg')).resolves.toMatchObject({ width: 3 });
  for (const room of [0, 5]) {
    fillDisk(room);
    await expect(edit('file:///taken.jpg')).rejects.toThrow();
  }
});
