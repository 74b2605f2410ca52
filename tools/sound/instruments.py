"""The band: plucked strings, a low flute, bowed strings, a frame drum, a shaker, a horn and small bells."""
import functools

import numpy as np

from synth import RATE, band, clock, curve, fading, filtered, frames, mixed, noise, peaks, struck, swell, wander, wave

TAKES = 3  # variants of each note, because repeated notes must not sound identical


def pitch(name):
    """"F#4" in hertz."""
    steps = {"C": -9, "D": -7, "E": -5, "F": -4, "G": -2, "A": 0, "B": 2}[name[0]]
    steps += name.count("#") - name.count("b") + 12 * (int(name[-1]) - 4)
    return 440 * 2 ** (steps / 12)


def chance(*key):
    return np.random.default_rng(abs(hash_text("/".join(map(str, key)))))


def hash_text(text):
    value = 5381
    for letter in text:
        value = (value * 33 + ord(letter)) % 2 ** 32
    return value


@functools.cache
def lute(note, seconds, force, take=0):
    """A gut string over a small wooden body. The note rings on and is stopped softly at its end."""
    rng = chance("lute", note, force, take)
    base = pitch(note) * 2 ** (rng.uniform(-3, 3) / 1200)
    ring = float(np.clip(900 / base, 1.2, 5.0))
    length = min(seconds + 0.25, ring)
    t = clock(length)
    sound = np.zeros(len(t))
    place = rng.uniform(0.17, 0.23)
    for number in range(1, 40):
        frequency = number * base * np.sqrt(1 + 0.00006 * number ** 2)
        if frequency > 9000:
            break
        strength = abs(np.sin(np.pi * number * place)) / number ** (1.5 - 0.5 * force)
        time = ring / (1 + (frequency / 2000) ** 1.1)
        alive = slice(0, min(len(t), frames(time * 1.2)))
        sound[alive] += strength * np.sin(2 * np.pi * frequency * t[alive] + rng.uniform(0, 0.6)) * 10 ** (-3 * t[alive] / time)
    sound *= np.clip(t / 0.0025, 0, 1)
    finger = noise(0.03, rng, 300, 3500) * fading(0.03, 0.03)
    sound = mixed((sound, 0), (finger, 0, 0.10 * force))
    sound = filtered(sound, peaks((115, 60, 0.5), (230, 110, 0.8), (420, 260, 0.5), floor=0.6))
    stop = np.clip((seconds + 0.25 - np.arange(len(sound)) / RATE) / 0.22, 0, 1)
    return sound * stop * (0.35 + 0.65 * force)


@functools.cache
def flute(note, seconds, force, take=0):
    """A low wooden flute with breath, a late vibrato and a small slide into the note."""
    rng = chance("flute", note, seconds, take)
    base = pitch(note)
    length = seconds + 0.12
    t = clock(length)
    late = np.clip((t - 0.25) / 0.5, 0, 1)
    shake = np.sin(2 * np.pi * (4.7 * t + 0.15 * wander(length, rng, 2)) + rng.uniform(0, 6))
    bend = -18 * np.exp(-t / 0.035) + 9 * late * shake + wander(length, rng, 3, 3)
    tone = wave(base * 2 ** (bend / 1200), length, (1, 0.32 + 0.2 * force, 0.16, 0.05 + 0.05 * force, 0.03, 0.012))
    breath = noise(length, rng, base * 0.9, base * 5)
    breath = breath / np.std(breath) * (0.028 + 0.10 * np.exp(-t / 0.05))
    loud = swell(length, 0.07, 0.13) * (1 + 0.10 * late * shake) * (1 + wander(length, rng, 3, 0.06))
    return filtered((tone + breath) * loud, band(90, 5200, 2)) * (0.4 + 0.4 * force)


@functools.cache
def strings(note, seconds, force, take=0):
    """A few bowed strings that swell slowly."""
    rng = chance("strings", note, seconds, take)
    base = pitch(note)
    length = seconds + 0.9
    sound = np.zeros(frames(length))
    for _ in range(4):
        bend = rng.uniform(-7, 7) + wander(length, rng, 1.5, 5) + 5 * np.sin(2 * np.pi * rng.uniform(4.2, 5.4) * clock(length))
        partials = [1 / number ** 1.15 for number in range(1, 24)]
        sound += wave(base * 2 ** (bend / 1200), length, partials, rng.uniform(0, 6))
    bow = noise(length, rng, 900, 6000)
    sound += 0.06 * bow / np.std(bow)
    sound = filtered(sound, lambda f: band(60, 1300 + 900 * force, 1)(f) * peaks((280, 120, 0.5), (450, 200, 0.6), (900, 500, 0.5), floor=0.6)(f))
    return 0.16 * sound * swell(length, 0.7, 0.9)


@functools.cache
def drum(kind, force, take=0):
    """A frame drum: "low" in its middle, "rim" at its edge, "brush" with the flat hand."""
    rng = chance("drum", kind, force, take)
    if kind == "brush":
        return 0.5 * force * noise(0.16, rng, 900, 6500) * fading(0.16, 0.13) * np.clip(clock(0.16) / 0.012, 0, 1)
    if kind == "rim":
        modes = ((310, 0.5, 0.10), (492, 0.4, 0.08), (713, 0.3, 0.06), (1010, 0.2, 0.05))
        return force * 0.6 * struck(0.25, modes, rng, 0.5)
    length = 0.9
    fall = 1 + 0.22 * np.exp(-clock(length) / 0.03)
    skin = sum(strength * wave(72 * ratio * fall, length) * fading(length, ring)
               for ratio, strength, ring in ((1, 1, 0.75), (1.59, 0.45, 0.4), (2.14, 0.28, 0.28), (2.65, 0.18, 0.2)))
    palm = noise(0.05, rng, 120, 1400) * fading(0.05, 0.04)
    return force * mixed((skin * np.clip(clock(length) / 0.002, 0, 1), 0), (palm, 0, 0.5))


@functools.cache
def shaker(force, take=0):
    rng = chance("shaker", force, take)
    return force * 0.22 * noise(0.09, rng, 4500, 12000) * curve(0.09, (0, 0), (0.018, 1), (0.09, 0))


@functools.cache
def bell(note, force, take=0):
    """A small glass bell, far away."""
    rng = chance("bell", note, take)
    base = pitch(note)
    modes = tuple((base * ratio, strength, ring) for ratio, strength, ring in ((1, 1, 2.4), (2.76, 0.35, 1.3), (5.4, 0.14, 0.6), (8.9, 0.05, 0.3)))
    return force * 0.4 * struck(2.4, modes, rng, 0.02)


@functools.cache
def horn(note, seconds, force, take=0):
    """A signal horn: the louder it is blown, the brighter it gets."""
    rng = chance("horn", note, seconds, take)
    length = seconds + 0.25
    t = clock(length)
    loud = swell(length, 0.12, 0.3) * (1 + wander(length, rng, 6, 0.05))
    bend = -60 * np.exp(-t / 0.05) + wander(length, rng, 5, 6)
    frequency = pitch(note) * 2 ** (bend / 1200)
    sound = sum(wave(frequency, length, [0] * (number - 1) + [1]) * loud ** (1 + number * 0.22) / number ** 0.55 for number in range(1, 18))
    return force * 0.3 * filtered(sound, lambda f: band(80, 2600, 1.5)(f) * peaks((480, 300, 0.9), (1100, 500, 0.5), floor=0.4)(f))
