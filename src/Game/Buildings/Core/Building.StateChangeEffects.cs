/*
 * Plays the feedback for hits, destruction and level changes of a building.
 * Building.InitLocalState connects HealthChanged and Destroyed before it sets the level, but
 * LevelChanged only afterwards, so a restored level plays nothing. The handlers start an Effect,
 * which plays all of its particle systems and instantiators or one drawn at random, and then its
 * sound.
 */
namespace Fenholt.Buildings;

partial class Building
{
    /// <summary>Effects and sounds for changes of the building.</summary>
    public sealed class StateChangeEffects
    {
        public Effect hitEffect = new();
        public Effect destructionEffect = new();
        public Effect _levelChangeEffect = new();
        public Shake? shakeEffect { get; set; }

        internal void HealthChanged(float fraction, float change)
        {
            if (change >= 0) return;
            hitEffect.Play();
            shakeEffect?.StartShake();
        }

        internal void Destroyed() => destructionEffect.Play();
        internal void LevelChanged(int look) => _levelChangeEffect.Play();

        public enum ActivationType { ActivateAllAtOnce, ActivateOneRandom }

        public sealed class Effect
        {
            public ParticleSystem[] effects = [];
            public Instantiator[] effectsInstantiators = [];
            public ActivationType activationType;
            public Sound sound;

            public void Play()
            {
                if (activationType == ActivationType.ActivateAllAtOnce)
                {
                    foreach (var effect in effects) effect.Play();
                    foreach (var instantiator in effectsInstantiators) instantiator.InstantiateObject();
                }
                else PlayOne();
                sound.manager?.PlayAudio(sound.pool);
            }

            void PlayOne()
            {
                // The first entry of either array supplies the world for the draw. With both
                // arrays empty nothing is drawn, but Play still goes on to the sound.
                if ((effects.FirstOrDefault() as Component ?? effectsInstantiators.FirstOrDefault()) is not { World: var world }) return;
                // One draw covers both arrays, particle systems first. With 2 systems and 1
                // instantiator, a 2 gives 2 - 2 = 0, the first instantiator.
                var drawn = world.Random.Range(0, effects.Length + effectsInstantiators.Length);
                if (drawn < effects.Length) effects[drawn].Play();
                else effectsInstantiators[drawn - effects.Length].InstantiateObject();
            }

            public record struct Sound(AudioManager? manager, AudioPool? pool);
        }
    }
}
