#!/usr/bin/env python3
"""Makes the files in content/sound: all of them, or those whose names start with one of the arguments.

Needs NumPy and oggenc. The same code always makes the same sounds.
"""
import pathlib
import subprocess
import sys
import wave
from concurrent.futures import ProcessPoolExecutor

import numpy as np

import ambience
import music
from effects import SOUNDS
from instruments import chance
from synth import RATE, levelled, room

TARGET = pathlib.Path(__file__).parents[2] / "content" / "sound"

# The function that makes it, its peak loudness in decibels, the quality of its file.
LOOPS = {
    "ambience/torch": (ambience.torch, -31, 1), "ambience/fire": (ambience.fire, -27, 1),
    "ambience/sawing": (ambience.sawing, -30, 1),
    "ambience/flamethrower": (ambience.flamethrower, -22, 1), "ambience/day": (ambience.day, -30, 2),
    "ambience/night": (ambience.night, -31, 2), "ambience/cave": (ambience.cave, -27, 2),
    "music/day": (music.day, -18, 3), "music/night": (music.night, -18, 3), "music/menu": (music.menu, -18, 3),
    "music/battle": (music.battle, -17, 3), "music/blood-moon": (music.blood_moon, -16, 3),
    "music/win": (music.win, -14, 3), "music/loss": (music.loss, -15, 3),
}


def save(name, sound, quality):
    path = TARGET / f"{name}.ogg"
    path.parent.mkdir(parents=True, exist_ok=True)
    sides = sound if sound.ndim == 2 else sound[:, None]
    # Dither: a little noise hides the steps of 16-bit samples.
    steps = sides * 32000 + chance("dither", name).triangular(-1, 0, 1, sides.shape)
    encoder = subprocess.Popen(["oggenc", "--quiet", "--quality", str(quality), "--serial", "1", "--output", path, "-"], stdin=subprocess.PIPE)
    with wave.open(encoder.stdin, "wb") as file:
        file.setparams((sides.shape[1], 2, RATE, len(sides), "NONE", ""))
        file.writeframesraw(np.round(steps).astype("<i2").tobytes())
    encoder.stdin.close()
    if encoder.wait() != 0:
        sys.exit(f"oggenc failed on {name}")


def without_silence(sound):
    """Cuts the inaudible end and fades out what remains."""
    size = np.abs(sound if sound.ndim == 1 else sound.max(axis=1))
    end = min(len(sound), np.flatnonzero(size > size.max() * 0.002)[-1] + 480)
    fade = np.clip((end - np.arange(end)) / 960, 0, 1)
    return sound[:end] * (fade if sound.ndim == 1 else fade[:, None])


def make(name):
    if name in LOOPS:
        build, level, quality = LOOPS[name]
        save(name, levelled(build(), level), quality)
        return
    build, takes, level, echo = SOUNDS[name]
    for take in range(1, takes + 1):
        rng = chance(name, take)
        sound = build(rng)
        if echo:
            sound = room(sound, rng, 1.6, echo, 3000).mean(axis=1)
        save(f"{name}-{take}" if takes > 1 else name, levelled(without_silence(sound), level), quality=2)


if __name__ == "__main__":
    wanted = tuple(sys.argv[1:]) or ("",)
    with ProcessPoolExecutor() as pool:
        list(pool.map(make, [name for name in [*LOOPS, *SOUNDS] if name.startswith(wanted)]))
