namespace Fenholt.Tests;

/// <summary>Actions that no player could do, and a player that goes on fighting while a test waits.</summary>
static class PlayedGameShortcuts
{
    extension(PlayedGame game)
    {
        public void GoToHour(float hour) => game.Session.GoToHour(hour);

        /// <summary>Moves the hero to a place and presses the use key there.</summary>
        public void UseAt(Component place, float seconds = 0.8f)
        {
            var hero = game.Scene.Find<Player>()!;
            hero.movement.Position = hero.Position with { X = place.Position.X };
            game.Run(0.1f);
            game.Hold(Key.F, 0.05f);
            game.Run(seconds);
        }

        /// <summary>The visible texts near a place of the world.</summary>
        public string[] WordsAround(float x) =>
        [
            .. game.Scene.FindAll<WorldText>()
                .Where(text => text.Color.A > 0 && MathF.Abs(text.Position.X - x) < 5 && text.Text.Any(char.IsLetter))
                .Select(static text => text.Text),
        ];

        public bool RunUntil(Func<bool> isSo, float limit)
        {
            for (var left = limit; left > 0 && !isSo(); left -= PlayedGame.Frame) game.Run(PlayedGame.Frame);
            Assert.True(isSo() || !game.World.Time.IsPaused, "The game is paused until a question is answered");
            return isSo();
        }

        public bool PlayUntil(Func<bool> isSo, float limit)
        {
            var until = game.World.Time.Real + limit;
            new Fighter(game).Play(() => isSo() || game.World.Time.Real > until);
            return isSo();
        }
    }
}
