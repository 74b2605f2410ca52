"""The colours of each material: light, base, shade. Updates the gradients in all pictures of content/art.

In a picture, write fill="url(#skin)" (round shapes) or "url(#plank-flat)" (boards, walls, cloth) and an empty <defs/>, then run this script."""
import re
from pathlib import Path

ART = Path(__file__).resolve().parents[2] / 'content' / 'art'

MATERIALS = {
    'skin': '#ffc6ae #f2a28f #cf7478', 'snout': '#ffab9c #e98583 #bb5a69', 'hoof': '#7d5a5c #583a44 #3c2633',
    'sack': '#e3ca98 #c6a66f #957450', 'linen': '#f6ead0 #dccaa6 #a89580', 'red': '#e36a45 #c04631 #8b2b32',
    'crimson': '#dc4a4c #a8283c #6c1832', 'green': '#93b554 #5f8a42 #3a5f40', 'blue': '#6f9ccb #46709f #2f4b74',
    'violet': '#a47cc0 #75529a #4c3670', 'ochre': '#f0bd54 #cf8e35 #935a2b', 'leather': '#b98049 #8d5833 #5f3729',
    'steel': '#eef3f4 #adbac6 #6c7b92', 'iron': '#8f97a6 #646b7e #434759', 'gold': '#ffe48a #eeb344 #b47229',
    'wood': '#c99a62 #9d7044 #6c4732', 'plank': '#b58a5e #8a6245 #5d4136', 'thatch': '#f0c76d #cb974a #8f6038',
    'tile': '#d9785a #b0513f #793540', 'plaster': '#fbeccb #e6cfa4 #b4937c', 'stone': '#bdbbb8 #918f97 #625f72',
    'moss': '#a9bf5a #76934a #47683f', 'leaf': '#a6c456 #6c9446 #3d6542', 'leaf2': '#d7b84a #b08a3a #75603a',
    'bark': '#8f6a52 #674a40 #443138', 'husk': '#b7c4a2 #84998a #52666c', 'rag': '#7d748a #575169 #393650',
    'pale': '#d6cbdc #a99cb8 #74688c', 'bone': '#f1ead0 #cbc3a8 #8d887f', 'bat': '#7a6a94 #51446e #332b4c', 'paper': '#fff1cf #f1d9a6 #d3ad76',
    'soil': '#8a6148 #644439 #42303a', 'pit': '#4a3550 #33243d #21182c',
}
INK = ('<linearGradient id="ink" x2="0" y2="1"><stop offset="0" stop-color="#7d4552"/>'
       '<stop offset=".35" stop-color="#3d2038"/><stop offset="1" stop-color="#24162c"/></linearGradient>')


def gradients(name, tones):
    light, base, shade = tones.split()

    def stops(*pairs):
        return ''.join(f'<stop offset="{at}" stop-color="{colour}"/>' for at, colour in pairs)

    yield name, (f'<radialGradient id="{name}" cx=".5" cy=".16" r=".9">'
                 + stops((0, light), (.3, light), (.46, base), (.74, base), (.8, shade)) + '</radialGradient>')
    yield name + '-flat', (f'<linearGradient id="{name}-flat" x2="0" y2="1">'
                           + stops((.04, light), (.16, base), (.66, base), (1, shade)) + '</linearGradient>')


LIBRARY = {i: text for name, tones in MATERIALS.items() for i, text in gradients(name, tones)} | {'ink': INK}


def renew(source):
    own = re.search(r'<defs>(.*?)</defs>', source, re.S)
    shapes = [line for line in (own[1].splitlines() if own else [])
              if line.strip() and not any(f'id="{i}"' in line for i in LIBRARY)]
    used = [text for i, text in LIBRARY.items() if f'url(#{i})' in source]
    lines = used + shapes
    defs = '<defs>\n' + '\n'.join(lines) + '\n</defs>' if lines else '<defs/>'
    return re.sub(r'<defs>.*?</defs>|<defs/>', lambda _: defs, source, count=1, flags=re.S)


if __name__ == '__main__':
    for path in ART.rglob('*.svg'):
        old = path.read_text()
        new = renew(old)
        if new != old:
            path.write_text(new)
            print(path.relative_to(ART))
