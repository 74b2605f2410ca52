namespace Fenholt.Story;

/// <summary>Somebody works at the alchemy stand. It tells so itself.</summary>
public sealed class AsignToAlchemyQuestBinder : QuestBinder
{
    public required AlchemyStand _stand;

    public override bool IsDone => _stand.HasRecruit;
    public override bool IsDue => !IsDone && _stand.state == Building.State.Idle;
}

/// <summary>He has been given mushrooms to think about.</summary>
public sealed class GiveMushroomsQuestBinder : QuestBinder
{
    public required AlchemyStand _stand;

    public override bool IsDue => _stand.WantsMushrooms;
}
