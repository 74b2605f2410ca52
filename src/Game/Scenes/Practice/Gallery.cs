using Fenholt.Practice;

namespace Fenholt.Scenes;

/// <summary>Shows objects in a grid, each above the names of the code that moves it. One-time effects are repeated every few seconds.</summary>
sealed class Gallery(int columns)
{
    const float Width = 4.7f, Height = 4.6f, Again = 3, Letters = 0.26f;

    readonly List<SceneObject> _stands = [];

    public IReadOnlyList<SceneObject> Stands => _stands;

    /// <param name="act">Called every few seconds, for effects that do not run by themselves.</param>
    public void Show(string names, SceneObject thing, Action? act = null)
    {
        var stand = Stand(names);
        stand.Children.Add(thing);
        if (act is not null) stand.Add(new Doing { act = act });
    }

    /// <summary>Creates the object again each time. For effects that remove it or only run once.</summary>
    public void ShowAgain(string names, Func<SceneObject> build)
    {
        var stand = Stand(names);
        SceneObject? last = null;
        stand.Add(new Doing
        {
            act = () =>
            {
                if (last.Alive()) last.Destroy();
                stand.Children.Add(last = build());
            },
        });
    }

    /// <summary>Shows and hides the last object in turns.</summary>
    public void ShowInTurns(string names, SceneObject thing, SceneObject comesAndGoes)
    {
        thing.Children.Add(comesAndGoes);
        Show(names, thing, () => comesAndGoes.SetActive(!comesAndGoes.Active));
    }

    SceneObject Stand(string names)
    {
        var place = new Vector3((_stands.Count % columns - (columns - 1) / 2f) * Width, 5.4f - _stands.Count / columns * Height, 0);
        var stand = new SceneObject(names)
        {
            Position = place,
            Children =
            {
                new SceneObject("Names")
                {
                    Position = new(0, -0.5f, 0), Components = { new WorldText { Text = names, Style = new() { Size = Letters } } },
                },
            },
        };
        _stands.Add(stand);
        return stand;
    }

    sealed class Doing : Component
    {
        public required Action act;

        protected override void OnFirstRun() => Repeat(0.2f, Again, act);
    }
}
